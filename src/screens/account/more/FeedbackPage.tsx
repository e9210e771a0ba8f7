import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { mayHaveArrived } from '@/api/CloudError';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { ImageUploadModal } from '@/components/forms/ImageUploadModal';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { LiveText } from '@/components/kit/LiveText';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RequiredMark } from '@/components/kit/rowParts';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { MOST_PICTURES, PictureTiles } from './PictureTiles';
import { sendFeedback } from './sendFeedback';

const LEAST_CHARACTERS = 10;
const MOST_CHARACTERS = 500;

/** Tells the operator of a problem, with pictures of it. */
export default function FeedbackPage() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const bottomHeight = useSafeBottomHeight();
  const account = useStore(({ app }) => app.appUserInfo.account);
  const [content, setContent] = useState('');
  const [hasTyped, setTyped] = useState(false);
  const [contact, setContact] = useState(account ?? '');
  const [pictures, setPictures] = useState<string[]>([]);
  const [isChoosing, setChoosing] = useState(false);
  const [isSending, run] = useSubmit();
  const isTooShort = content.length < LEAST_CHARACTERS;

  const submit = async () => {
    const isDone = await run(async () => {
      await sendFeedback({ content, contact, pictures }).catch((failure) => {
        if (mayHaveArrived(failure)) {
          showToast({ title: `${failure.message}\n${t('setting.feedbackUnclear')}`, duration: 4000 });
        }
        throw failure;
      });
      showToast({ title: t('setting.feedbackSuccess'), type: 'success', duration: 2000 });
    });
    if (isDone) navigation.goBack();
  };

  return (
    <BodyWithFooter
      footer={
        <Button
          title={t('setting.feedbackDetail.submit')}
          disabled={isTooShort}
          loading={isSending}
          onPress={submit}
          containerStyle={{ margin: 16, marginBottom: bottomHeight }}
        />
      }
    >
      <Card containerStyle={layoutStyles.container}>
        <View style={layoutStyles.flexVerCenter}>
          <RequiredMark />
          <Text style={styles.title}>{t('setting.feedbackDetail.questions')}</Text>
        </View>
        <TextInput
          aria-label={t('setting.feedbackDetail.questions')}
          value={content}
          editable={!isSending}
          onChangeText={(text) => {
            setContent(text);
            setTyped(true);
          }}
          multiline
          maxLength={MOST_CHARACTERS}
          placeholder={t('setting.feedbackDetail.questionsError')}
          placeholderTextColor={styles.placeholder.color}
          style={[styles.input, styles.description]}
        />
        <View style={styles.below}>
          <LiveText role="alert" style={styles.error}>
            {hasTyped && isTooShort ? t('setting.feedbackDetail.questionsError') : ''}
          </LiveText>
          <Text style={styles.count}>
            {content.length}/{MOST_CHARACTERS}
          </Text>
        </View>
      </Card>
      <Card containerStyle={layoutStyles.container}>
        <View style={layoutStyles.flexRowCenterSpaceBetween}>
          <Text style={styles.title}>{t('setting.feedbackDetail.choosePicture')}</Text>
          <Text style={styles.count}>
            {pictures.length}/{MOST_PICTURES}
          </Text>
        </View>
        <PictureTiles
          pictures={pictures}
          onAdd={() => !isSending && setChoosing(true)}
          onRemove={(picture) => !isSending && setPictures(pictures.filter((other) => other !== picture))}
        />
      </Card>
      <Card containerStyle={layoutStyles.container}>
        <Text style={styles.title}>{t('setting.feedbackDetail.phoneOrEmail')}</Text>
        <TextInput
          aria-label={t('setting.feedbackDetail.phoneOrEmail')}
          value={contact}
          editable={!isSending}
          onChangeText={setContact}
          maxLength={MOST_CHARACTERS}
          autoCapitalize="none"
          placeholder={t('setting.feedbackDetail.phoneOrEmailDesc')}
          placeholderTextColor={styles.placeholder.color}
          style={[styles.input, styles.contact]}
        />
      </Card>
      <ImageUploadModal
        visible={isChoosing}
        isCrop={false}
        isNeedBeforeUpload={false}
        uploadSuccessCallback={({ path }) => {
          setChoosing(false);
          setPictures((chosen) => [...chosen, path]);
        }}
        uploadFailCallback={() => setChoosing(false)}
      />
    </BodyWithFooter>
  );
}

const styles = myStyleSheet.create({
  title: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: appTheme.fontColor1 },
  placeholder: { color: ink.hint },
  input: {
    minWidth: 0,
    padding: 0,
    borderRadius: 2,
    outlineOffset: 6,
    fontSize: 14,
    lineHeight: 20,
    color: appTheme.fontColor1,
  },
  description: { height: 130, marginTop: 12, textAlignVertical: 'top' },
  contact: { height: 40, marginTop: 4 },
  below: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 8 },
  error: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: appTheme.errorTextColor },
  count: { marginLeft: 12, fontSize: 12, lineHeight: 18, color: ink.hint, fontVariant: ['tabular-nums'] },
});

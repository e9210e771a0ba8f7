import { ScrollView, Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../../brand/themeV1';
import { MarkedText } from '../../kit/MarkedText';
import { questionTopics } from './questionTopics';

/** The questions of one topic, answered step by step. */
export default function QuestionDetails() {
  const { t } = useI18nFormat();
  const { key } = usePageParams('/pages/FAQs/details');
  const { letter = '', steps = [] } = questionTopics.find((topic) => topic.key === key) ?? {};
  const questions = steps
    .map((count, index) => {
      const question = `question${letter}Title${index + 1}`;
      return { question, answers: Array.from({ length: count }, (_, step) => `${question}Step${step + 1}`) };
    })
    .filter(({ answers }) => answers.length);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {questions.map(({ question, answers }) => (
        <Card key={question} contentStyle={styles.card}>
          <Text role="heading" style={styles.question}>
            {t(textKey(question))}
          </Text>
          {answers.map((answer, index) => (
            <View key={answer}>
              <Text style={styles.step}>{t('stepNum').replace('xxx', String(index + 1))}</Text>
              <MarkedText text={t(textKey(answer))} style={styles.answer} />
            </View>
          ))}
        </Card>
      ))}
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 12, padding: themeV1.pagePadding },
  card: { gap: 12 },
  question: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: themeV1.fontPrimary },
  step: { fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
  answer: { fontSize: 14, lineHeight: 20, color: themeV1.fontPrimary },
});

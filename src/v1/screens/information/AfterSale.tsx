import { Text } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { type AfterSaleContact, getAfterSaleByDomain } from '../../api/userApiV1';
import { appConfig } from '../../brand/appConfig';
import { ListV1 } from '../../kit/ListV1';
import { RecordCard } from '../../kit/RecordCard';

/** Whom to turn to in each country. */
export default function AfterSale() {
  const { t } = useI18nFormat();
  const contacts: Fetched<AfterSaleContact[]> = useFetched('contacts', async () => {
    const found = await getAfterSaleByDomain({ domain: appConfig.domain });
    // An empty answer takes nothing away.
    return found.length ? found : (contacts.value ?? []);
  });
  return (
    <ListV1 list={contacts} keyOf={({ countryName }) => countryName}>
      {({ countryName, email, phone }) => (
        <RecordCard
          title={countryName}
          rows={[
            { label: t('email'), value: email && <Contact>{email}</Contact> },
            { label: t('login.phone'), value: phone && <Contact>{phone}</Contact> },
          ].filter(({ value }) => value)}
        />
      )}
    </ListV1>
  );
}

/** Can be marked and copied. */
function Contact({ children }: { children: string }) {
  const { linkColor } = useAccent();
  return (
    <Text selectable style={[styles.contact, { color: linkColor }]}>
      {children}
    </Text>
  );
}

const styles = myStyleSheet.create({
  contact: { flexShrink: 1, fontSize: 13, lineHeight: 18, textAlign: 'right' },
});

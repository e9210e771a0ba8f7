import { Text } from 'react-native';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { getAfterSaleByDomain } from '../../api/userApiV1';
import { appConfig } from '../../brand/appConfig';
import { ListV1 } from '../../kit/ListV1';
import { RecordCard } from '../../kit/RecordCard';

/** Whom to turn to in each country. */
export default function AfterSale() {
  const { t } = useI18nFormat();
  const contacts = useFetched('contacts', () => getAfterSaleByDomain({ domain: appConfig.domain }));
  return (
    <ListV1 list={contacts} keyOf={({ countryName }) => countryName}>
      {({ countryName, email, phone }) => (
        <RecordCard
          title={countryName}
          rows={[
            { label: t('email'), value: email && <Text selectable>{email}</Text> },
            { label: t('login.phone'), value: phone && <Text selectable>{phone}</Text> },
          ].filter(({ value }) => value)}
        />
      )}
    </ListV1>
  );
}

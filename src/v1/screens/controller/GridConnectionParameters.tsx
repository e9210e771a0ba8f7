import { Empty } from '@/components/kit/Empty';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useCatalogue } from '@/v1/controller/useCatalogue';

const pages = [
  ['GridParameters#Protection', 'protectParams'],
  ['GridParameters#Connect', 'lianjiecanshu'],
  ['GridParameters#ReactivePowerControl', 'wugongkongzhi'],
  ['GridParameters#VoltageCurve', 'dianyayougongquxianP(U)'],
  ['GridParameters#FreqCurve', 'pinlvgonglvquxianFP'],
  ['GridParameters#LowThrough', 'dichuan'],
] as const;

/** The pages of settings that protect the grid, as far as the device has them. */
export default function GridConnectionParameters() {
  const road = usePageParams('/pages/controller/gridConnectionParameters');
  const { t } = useI18nFormat();
  const catalogue = useCatalogue(road.deviceInfo);
  return (
    <RefreshView onRefresh={catalogue.reload}>
      <StateView of={catalogue}>
        {({ navMap = {} }) => {
          const entries = pages.flatMap(([navKey, name]) => {
            const parameterKeyList = navMap[navKey];
            const title = t(name);
            const open = () =>
              navigate('/pages/controller/parameterSettings', {
                ...road,
                title,
                parameterKeyList: parameterKeyList ?? [],
                navKey,
                isProtected: true,
              });
            return parameterKeyList ? [{ key: navKey, title, open }] : [];
          });
          return entries.length ? <MenuCards cards={[entries]} /> : <Empty />;
        }}
      </StateView>
    </RefreshView>
  );
}

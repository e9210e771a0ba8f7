import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { getStationTypeListData } from '@/api/thunks/commonThunks';
import type { SearchFilterOption } from '@/components/filters/FilterOption';
import { SearchFilter } from '@/components/filters/SearchFilter';
import { SearchHistory } from '@/components/filters/SearchHistory';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import * as keyboard from '@/platform/keyboard';
import appTheme from '@/theme/appTheme';
import { StatusTabs, type StatusTabsProps } from './StatusTabs';
import type { StationFilterState } from './useStationFilter';

interface StationSearchProps extends Pick<StatusTabsProps, 'counts'> {
  state: StationFilterState;
}

/** The head of the station list: states, search box with its history, and further filters. */
export function StationSearch({ state, counts }: StationSearchProps) {
  const { history, applied, shown } = state;
  const options = useOptions();
  const { t } = useI18nFormat();
  const [height, setHeight] = useState(0);
  const [isPanelOpen, setPanelOpen] = useState(false);
  const [isSearching, setSearching] = useState(false);
  const hasHistory = isSearching && history.texts.length > 0;

  // After the search box has taken the text over: it reports its own one when it is left.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search ends the typing
  useEffect(() => {
    keyboard.dismiss();
    setSearching(false);
  }, [applied]);

  return (
    <>
      <View style={styles.head} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <StatusTabs chosen={state.status} counts={counts} onChoose={state.setStatus} />
        <SearchFilter
          placeholder={`${t('overView.siteName')}/SN/${t('overView.email')}`}
          options={options}
          value={shown}
          onChange={(record) => {
            setSearching(false);
            state.apply(record);
          }}
          showClear
          cardNoShadow
          panelCardContainerStyle={styles.panel}
          panelUnderlayStyle={styles.underlay}
          historyAccount={
            isPanelOpen && hasHistory ? (
              // Over the panel's options, which must not move under a finger when the search box is left.
              <View style={styles.panelHistory}>
                <SearchHistory
                  texts={history.texts}
                  onChoose={(text) => {
                    state.propose(text);
                    setSearching(false);
                  }}
                  onRemove={history.remove}
                  style={styles.overlay}
                />
              </View>
            ) : undefined
          }
          onFocus={() => setSearching(true)}
          onBlur={() => setSearching(false)}
          onVisible={(isOpen) => {
            setPanelOpen(isOpen);
            setSearching(false);
            if (!isOpen) state.dropProposal();
          }}
        />
      </View>
      {!isPanelOpen && hasHistory && (
        <>
          <PressArea aria-hidden tabIndex={-1} onPress={keyboard.dismiss} style={styles.outside} />
          <SearchHistory
            texts={history.texts}
            onChoose={state.searchAgain}
            onRemove={history.remove}
            style={[styles.overlay, { top: height - 6 }]}
          />
        </>
      )}
    </>
  );
}

function useOptions(): SearchFilterOption[] {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const types = useStore(({ common }) => common.stationTypeList);
  const isMissing = types.length === 0;

  useEffect(() => {
    if (isMissing) void dispatch(getStationTypeListData());
  }, [isMissing, dispatch]);

  return [
    { key: 'type', title: t('overView.siteType'), use: 'multi-wide-checkbox', options: types },
    {
      key: 'followSearch',
      title: t('plant.follow'),
      use: 'multi-wide-checkbox',
      options: [{ value: true, text: t('followed.plant') }],
    },
    { key: 'code', title: t('station.orgSearch'), use: 'search-input', placeholder: t('base.search') },
  ];
}

const styles = myStyleSheet.create({
  head: { zIndex: 2, backgroundColor: appTheme.whiteColor },
  outside: { ...myStyleSheet.absoluteFillObject, zIndex: 1 },
  overlay: { position: 'absolute', left: 16, right: 16, zIndex: 3 },
  panelHistory: { zIndex: 1, height: 0 },
  panel: { marginTop: 0 },
  underlay: { top: 0, backgroundColor: appTheme.whiteColor },
});

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { OptionItem } from '../types';

const slice = createSlice({
  name: 'common',
  initialState: {
    /** Asks the owner's station list to load anew. */
    isUpdateStationList: false,
    stationTypeList: [] as OptionItem[],
    countryList: [] as OptionItem[],
    currencyList: [] as OptionItem[],
    timeZoneList: [] as OptionItem[],
  },
  reducers: {
    updateStationList: (state, { payload }: PayloadAction<boolean>) => {
      state.isUpdateStationList = payload;
    },
    updateStationTypeList: (state, { payload }: PayloadAction<OptionItem[]>) => {
      state.stationTypeList = payload;
    },
    updateCountryList: (state, { payload }: PayloadAction<OptionItem[]>) => {
      state.countryList = payload;
    },
    updateCurrencyList: (state, { payload }: PayloadAction<OptionItem[]>) => {
      state.currencyList = payload;
    },
    updatetimeZoneList: (state, { payload }: PayloadAction<OptionItem[]>) => {
      state.timeZoneList = payload;
    },
  },
});

export const { updateStationList, updateStationTypeList, updateCountryList, updateCurrencyList, updatetimeZoneList } =
  slice.actions;
export const { reducer } = slice;

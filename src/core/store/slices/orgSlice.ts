import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const slice = createSlice({
  name: 'org',
  initialState: { refreshOrgDetail: false },
  reducers: {
    updateRefreshOrgDetail: (state, { payload }: PayloadAction<boolean>) => {
      state.refreshOrgDetail = payload;
    },
  },
});

export const { updateRefreshOrgDetail } = slice.actions;
export const orgReducer = slice.reducer;

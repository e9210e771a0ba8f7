import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface UnreadSummary {
  allCount?: number;
  alarmCount?: number;
  systemCount?: number;
  lastUserMessage?: { _id: string; singleContent?: { title?: string; content?: string } } | null;
}

const slice = createSlice({
  name: 'notice',
  initialState: {
    unReadMessage: {} as UnreadSummary,
    /** The latest-message banners that the user has closed, by message. */
    currectColse: [] as string[],
    loading: false,
  },
  reducers: {
    updateunReadMessage: (state, { payload }: PayloadAction<UnreadSummary>) => {
      state.unReadMessage = payload;
    },
    updateCurrectColse: (state, { payload }: PayloadAction<string[]>) => {
      state.currectColse = payload;
    },
    setLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.loading = payload;
    },
  },
});

export const { updateunReadMessage, updateCurrectColse, setLoading } = slice.actions;
export const noticeReducer = slice.reducer;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UserPermissions } from '../types';

interface ChosenStation {
  id?: string;
  name?: string;
}

const slice = createSlice({
  name: 'user',
  initialState: { permissions: {} as UserPermissions, ownerSelectStation: {} as ChosenStation },
  reducers: {
    updatePermissions: (state, { payload }: PayloadAction<UserPermissions>) => {
      state.permissions = payload;
    },
    updateOwnerSelectStation: (state, { payload }: PayloadAction<ChosenStation>) => {
      state.ownerSelectStation = payload;
    },
  },
});

export const { updatePermissions, updateOwnerSelectStation } = slice.actions;
export const userReducer = slice.reducer;

import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { reducer as app } from './slices/appSlice';
import { reducer as common } from './slices/commonSlice';
import { reducer as commonV1 } from './slices/commonV1Slice';
import { reducer as controller } from './slices/controllerSlice';
import { reducer as login } from './slices/loginSlice';
import { reducer as monitor } from './slices/monitorSlice';
import { noticeReducer as notice } from './slices/noticeSlice';
import { orgReducer as org } from './slices/orgSlice';
import { reducer as paramsController } from './slices/paramsControllerSlice';
import { reducer as siteWizard } from './slices/siteWizardSlice';
import { userReducer as user } from './slices/userSlice';

/** What pages show and share, for both interfaces. */
export const store = configureStore({
  reducer: { app, common, notice, user, org, paramsController, login, commonV1, controller, monitor, siteWizard },
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
});

export type StoreState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

export const useStore = useSelector.withTypes<StoreState>();
export const useStoreDispatch = useDispatch.withTypes<AppDispatch>();

export default store;

import {
  type ActionCreatorWithPayload,
  type CaseReducer,
  createSlice,
  type PayloadAction,
  type Reducer,
} from '@reduxjs/toolkit';

// biome-ignore lint/suspicious/noExplicitAny: a slice holds values of any kind
type Fields = Record<string, any>;

type Setters<State> = {
  [Field in keyof State & string as `set${Capitalize<Field>}`]: ActionCreatorWithPayload<State[Field]>;
};

interface FactorySlice<State> {
  pageIdentify: string;
  reducer: Reducer<State>;
  /** One setter a field: `token` has `setToken`. */
  simpleActions: Setters<State>;
  /** Copies every key of its payload into this slice alone. */
  caseReducer: { updateState: ActionCreatorWithPayload<Partial<State> & Fields> };
}

interface SliceOptions<State> {
  pageIdentify: string;
  initialState: State;
  /** Reducers for actions of others, by their type. */
  extraReducers?: Record<string, CaseReducer<State, PayloadAction<never>>>;
}

export function createReducer<State extends Fields>({
  pageIdentify,
  initialState,
  extraReducers = {},
}: SliceOptions<State>): FactorySlice<State> {
  const setters = Object.fromEntries(
    Object.keys(initialState).map((field) => [
      `set${field[0].toUpperCase()}${field.slice(1)}`,
      (state: Fields, { payload }: PayloadAction<unknown>) => {
        state[field] = payload;
      },
    ]),
  );
  const slice = createSlice({
    name: pageIdentify,
    initialState: initialState as Fields,
    reducers: {
      ...setters,
      updateState: (state, { payload }: PayloadAction<Fields>) => {
        Object.assign(state, payload);
      },
    },
    extraReducers: (builder) => {
      for (const [type, reducer] of Object.entries(extraReducers)) {
        builder.addCase(type, reducer as unknown as CaseReducer<Fields, PayloadAction<never>>);
      }
    },
  });
  const { updateState, ...simpleActions } = slice.actions;
  return {
    pageIdentify,
    reducer: slice.reducer as Reducer<State>,
    simpleActions: simpleActions as unknown as Setters<State>,
    caseReducer: { updateState: updateState as FactorySlice<State>['caseReducer']['updateState'] },
  };
}

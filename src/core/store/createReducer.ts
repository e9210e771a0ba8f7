import type { ActionCreatorWithPayload, Reducer, UnknownAction } from '@reduxjs/toolkit';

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

/** What an action changes, by its payload. */
type Change = (payload: never) => Fields | undefined;

interface SliceOptions<State> {
  pageIdentify: string;
  initialState: State;
  /** What the actions of others change, by their type. */
  extraReducers?: Record<string, Change>;
}

export function createReducer<State extends Fields>({
  pageIdentify,
  initialState,
  extraReducers = {},
}: SliceOptions<State>): FactorySlice<State> {
  const changes = new Map(Object.entries(extraReducers));
  const action = (name: string, change: Change) => {
    const type = `${pageIdentify}/${name}`;
    changes.set(type, change);
    return Object.assign((payload: unknown) => ({ type, payload }), { type });
  };
  const setters = Object.keys(initialState).map((field) => {
    const name = `set${field[0].toUpperCase()}${field.slice(1)}`;
    return [name, action(name, (value: unknown) => ({ [field]: value }))];
  });

  return {
    pageIdentify,
    reducer: (state = initialState, { type, payload }: UnknownAction) => {
      const change = changes.get(type)?.(payload as never) ?? {};
      // Without a change the state stays the same object, and no page is drawn anew.
      return Object.entries(change).every(([field, value]) => Object.is(state[field], value))
        ? state
        : { ...state, ...change };
    },
    simpleActions: Object.fromEntries(setters),
    caseReducer: { updateState: action('updateState', (fields: Fields) => fields) as never },
  };
}

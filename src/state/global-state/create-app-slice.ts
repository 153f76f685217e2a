import {
  createSlice,
  type CaseReducer,
  type PayloadAction,
  type Slice,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit';

/** Answers to actions that the slice doesn't own, by action type. */
export type ExtraReducers<State> = Record<string, CaseReducer<State, PayloadAction<never>>>;

/** The one way in which slices of the global store are made. */
export function createAppSlice<
  State,
  Reducers extends SliceCaseReducers<State>,
  Name extends string,
>({
  name,
  initialState,
  reducers,
  extraReducers = {},
}: {
  name: Name;
  initialState: State;
  reducers: ValidateSliceCaseReducers<State, Reducers>;
  extraReducers?: ExtraReducers<State>;
}): Slice<State, Reducers, Name> {
  return createSlice({
    name,
    initialState,
    reducers,
    extraReducers: (builder) => {
      for (const [type, reducer] of Object.entries(extraReducers)) {
        builder.addCase(type, reducer as CaseReducer<State>);
      }
    },
  });
}

import type { ReactNode } from 'react';

/** Where a target lies, in whole pixels; `pageX` and `pageY` count from the screen's corner. */
export interface Measures {
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

/** A step's target, for the layer that explains it. */
export interface ComponentDetails {
  component: ReactNode;
  measures: Measures;
  tooltipOffset?: unknown;
  /** Whatever else the step was given. */
  styles: Record<string, unknown>;
}

/** By the step's number. */
export type ComponentsList = Record<string, ComponentDetails>;

export interface WalkthroughState {
  componentsList: ComponentsList;
  currentStep: number;
  isLoading: boolean;
  /** Every step's target has been measured as it stands. */
  doneMeasures: boolean;
  /** By the walkthrough's id. */
  hasDoneOnboarding: Record<string, boolean>;
  scrollToValueY?: number;
  displayOnboarding: boolean;
  /** Where the guest goes when the walkthrough is done. */
  linkRedirect: string;
  isOnboardingAvailable: boolean;
}

export const initialState: WalkthroughState = {
  componentsList: {},
  currentStep: 0,
  isLoading: false,
  doneMeasures: false,
  hasDoneOnboarding: {},
  scrollToValueY: undefined,
  displayOnboarding: false,
  linkRedirect: '',
  isOnboardingAvailable: false,
};

export const ACTIONS = {
  GO_TO_NEXT_STEP: 'GO_TO_NEXT_STEP',
  ADD_COMPONENT_DETAILS_TO_LIST: 'ADD_COMPONENT_DETAILS_TO_LIST',
  UPDATE_COMPONENT_DETAILS: 'UPDATE_COMPONENT_DETAILS',
  CLEAR_COMPONENTS_FROM_LIST: 'CLEAR_COMPONENTS_FROM_LIST',
  SET_LOADING: 'SET_LOADING',
  SET_DONE_MEASURES: 'SET_DONE_MEASURES',
  SET_HAS_DONE_ONBOARDING: 'SET_HAS_DONE_ONBOARDING',
  SET_SCROLL_Y_VALUE: 'SET_SCROLL_Y_VALUE',
  SET_DISPLAY_ONBOARDING: 'SET_DISPLAY_ONBOARDING',
  SET_REDIRECT_LINK: 'SET_REDIRECT_LINK',
  SET_IS_ONBOARDING_AVAILABLE: 'SET_IS_ONBOARDING_AVAILABLE',
} as const;

export type WalkthroughAction =
  | { type: typeof ACTIONS.GO_TO_NEXT_STEP }
  | { type: typeof ACTIONS.ADD_COMPONENT_DETAILS_TO_LIST; componentDetails: ComponentsList }
  | {
      type: typeof ACTIONS.UPDATE_COMPONENT_DETAILS;
      key: string;
      componentDetails: ComponentDetails;
    }
  | { type: typeof ACTIONS.CLEAR_COMPONENTS_FROM_LIST }
  | { type: typeof ACTIONS.SET_LOADING; loading: boolean }
  | { type: typeof ACTIONS.SET_DONE_MEASURES; done: boolean }
  | { type: typeof ACTIONS.SET_HAS_DONE_ONBOARDING; values: Record<string, boolean> }
  | { type: typeof ACTIONS.SET_SCROLL_Y_VALUE; scrollY: number }
  | { type: typeof ACTIONS.SET_DISPLAY_ONBOARDING; shouldDisplay: boolean }
  | { type: typeof ACTIONS.SET_REDIRECT_LINK; link: string }
  | { type: typeof ACTIONS.SET_IS_ONBOARDING_AVAILABLE; isAvailable: boolean };

export function onboardingReducer(
  state: WalkthroughState,
  action: WalkthroughAction,
): WalkthroughState {
  switch (action.type) {
    case ACTIONS.GO_TO_NEXT_STEP:
      return { ...state, currentStep: state.currentStep + 1 };
    case ACTIONS.ADD_COMPONENT_DETAILS_TO_LIST:
      return { ...state, componentsList: { ...state.componentsList, ...action.componentDetails } };
    case ACTIONS.UPDATE_COMPONENT_DETAILS: {
      const { key, componentDetails } = action;
      return { ...state, componentsList: { ...state.componentsList, [key]: componentDetails } };
    }
    case ACTIONS.CLEAR_COMPONENTS_FROM_LIST:
      return { ...state, componentsList: {} };
    case ACTIONS.SET_LOADING:
      return { ...state, isLoading: action.loading };
    case ACTIONS.SET_DONE_MEASURES:
      return { ...state, doneMeasures: action.done };
    case ACTIONS.SET_HAS_DONE_ONBOARDING:
      return { ...state, hasDoneOnboarding: { ...state.hasDoneOnboarding, ...action.values } };
    case ACTIONS.SET_SCROLL_Y_VALUE:
      return { ...state, scrollToValueY: action.scrollY };
    case ACTIONS.SET_DISPLAY_ONBOARDING:
      return { ...state, displayOnboarding: action.shouldDisplay };
    case ACTIONS.SET_REDIRECT_LINK:
      return { ...state, linkRedirect: action.link };
    case ACTIONS.SET_IS_ONBOARDING_AVAILABLE:
      return { ...state, isOnboardingAvailable: action.isAvailable };
    default:
      throw new Error('Unrecognized state transition');
  }
}

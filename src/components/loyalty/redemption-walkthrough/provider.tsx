import { router } from 'expo-router';
import {
  Children,
  useEffect,
  useEffectEvent,
  useMemo,
  useReducer,
  useRef,
  type ReactNode,
} from 'react';
import { useWindowDimensions } from 'react-native';

import {
  noWalkthrough,
  OnboardingContext,
  type WalkthroughProps,
  type WalkthroughValue,
} from './context';
import { ACTIONS, initialState, onboardingReducer } from './reducer';

interface Props extends WalkthroughProps {
  /** The screen, and after it what lies over it while the guest is led through. */
  children: ReactNode;
  stepsData: NonNullable<WalkthroughProps['stepsData']>;
  /** It shows without being asked for. */
  launchOnLoad?: boolean;
}

/** Leads a guest through one scrolling screen, step by step. */
export function OnboardingProvider({
  children,
  stepsData,
  containerMetrics,
  scrollViewRef,
  launchOnLoad = false,
}: Props) {
  const [state, dispatch] = useReducer(onboardingReducer, initialState);
  const { componentsList, currentStep, displayOnboarding, hasDoneOnboarding, linkRedirect } = state;
  const windowHeight = Math.round(useWindowDimensions().height);
  const { id, steps } = stepsData ?? {};
  const isDone = Boolean(id && hasDoneOnboarding[id]);
  const pageY = containerMetrics?.pageY;

  const start = useEffectEvent(() => {
    if (steps?.length) dispatch({ type: ACTIONS.SET_IS_ONBOARDING_AVAILABLE, isAvailable: true });
    if (launchOnLoad) dispatch({ type: ACTIONS.SET_DISPLAY_ONBOARDING, shouldDisplay: true });
  });
  useEffect(() => start(), []);

  const isMeasured =
    containerMetrics !== undefined && Object.keys(componentsList).length === steps?.length;
  useEffect(() => {
    if (isMeasured) dispatch({ type: ACTIONS.SET_DONE_MEASURES, done: true });
  }, [isMeasured, componentsList]);

  const measures = componentsList[String(currentStep)]?.measures;
  useEffect(() => {
    const view = scrollViewRef?.current;
    // A container at the very top hasn't been measured yet.
    if (!measures || isDone || !pageY || !view) return;
    const below = measures.pageY + measures.height - windowHeight;
    if (below <= 0) return;
    const scrollY = below + pageY;
    dispatch({ type: ACTIONS.SET_SCROLL_Y_VALUE, scrollY });
    view.scrollTo({ y: scrollY, animated: true });
  }, [measures, isDone, pageY, windowHeight, scrollViewRef]);

  const known = useRef(hasDoneOnboarding);
  const follow = useEffectEvent(() => {
    if (isDone && linkRedirect) router.navigate(linkRedirect);
  });
  useEffect(() => {
    if (known.current === hasDoneOnboarding) return;
    known.current = hasDoneOnboarding;
    follow();
  }, [hasDoneOnboarding]);

  const commands = useMemo(
    () =>
      ({
        setCurrentStep: () => dispatch({ type: ACTIONS.GO_TO_NEXT_STEP }),
        setDoneMeasures: (done) => dispatch({ type: ACTIONS.SET_DONE_MEASURES, done }),
        setIsLoading: (loading) => dispatch({ type: ACTIONS.SET_LOADING, loading }),
        addComponentsToList: (componentDetails) =>
          dispatch({ type: ACTIONS.ADD_COMPONENT_DETAILS_TO_LIST, componentDetails }),
        updateComponentDetails: (key, componentDetails) =>
          dispatch({ type: ACTIONS.UPDATE_COMPONENT_DETAILS, key, componentDetails }),
        clearComponentsList: () => dispatch({ type: ACTIONS.CLEAR_COMPONENTS_FROM_LIST }),
        setHasDoneOnboarding: (values) =>
          dispatch({ type: ACTIONS.SET_HAS_DONE_ONBOARDING, values }),
        setDisplayOnboarding: (shouldDisplay) =>
          dispatch({ type: ACTIONS.SET_DISPLAY_ONBOARDING, shouldDisplay }),
        setRedirectLink: (link) => dispatch({ type: ACTIONS.SET_REDIRECT_LINK, link }),
        setIsOnboardingAvailable: (isAvailable) =>
          dispatch({ type: ACTIONS.SET_IS_ONBOARDING_AVAILABLE, isAvailable }),
      }) satisfies Partial<WalkthroughValue>,
    [],
  );
  const launchOnboarding = ({ redirectLink }: { redirectLink?: string }) => {
    if (redirectLink) commands.setRedirectLink(redirectLink);
    if (!displayOnboarding && stepsData) commands.setDisplayOnboarding(true);
  };

  const [screen, ...overlay] = Children.toArray(children);
  const value: WalkthroughValue = {
    ...state,
    ...commands,
    launchOnboarding,
    stepsData,
    containerMetrics,
    scrollViewRef,
  };
  // The screen keeps its place in the tree when the walkthrough is over, and with it its state.
  return (
    <OnboardingContext value={isDone ? noWalkthrough : value}>
      {screen}
      {displayOnboarding && !isDone ? overlay : null}
    </OnboardingContext>
  );
}

import { useNavigationContainerRef } from 'expo-router';
import { useEffect, useEffectEvent, useReducer } from 'react';

/** Not a component's own: pages that are pulled down to reload build theirs anew. */
const followed = new WeakSet<object>();

/** Leads on from the page that a link has opened, once for each link: who comes back from there stays. */
export function useLinkOnce(isWanted: boolean, leadOn: () => void): void {
  const navigation = useNavigationContainerRef();
  // The same link again changes nothing else that a component would hear of.
  const [moves, countMove] = useReducer((before: number) => before + 1, 0);
  useEffect(() => navigation.addListener('state', countMove), [navigation]);

  const follow = useEffectEvent(() => {
    // The router's own record of the open page: a new one with each link, the old one on the way back.
    const visit = navigation.current?.getCurrentRoute();
    if (!isWanted || !visit || followed.has(visit)) return;
    followed.add(visit);
    leadOn();
  });
  // On the way to another tab, what it shows has the focus before the address is that of that tab. A
  // timer would leave the rewards time to ask for a sign-in, over the page that the link is for.
  useEffect(() => queueMicrotask(() => follow()), [isWanted, moves]);
}

import { router } from 'expo-router';
import { useEffect } from 'react';

/** For links that should open the app and change nothing in it. */
export default function NoopPage() {
  useEffect(() => {
    if (router.canGoBack()) router.back();
    else router.replace('/');
  }, []);
  return null;
}

// A module of its own, since imports run before whatever else a module says. While the app is being
// developed it stays in one file, in which errors are found at their own lines.
if (__DEV__) require('./run');
else void import('./run');

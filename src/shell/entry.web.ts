/**
 * The app starts once the browser has done with the script itself. For an error thrown while the
 * script runs, as some libraries do to try the browser out, it would read the whole script again.
 */
queueMicrotask(() => require('./main'));

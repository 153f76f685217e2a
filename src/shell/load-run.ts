// A module of its own, since imports run before whatever else a module says.
void import('./run');

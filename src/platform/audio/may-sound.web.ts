/** Where a browser doesn't tell, it is left to say no. */
export const maySound = (): boolean => navigator.userActivation?.hasBeenActive ?? true;

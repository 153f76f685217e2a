/** How far the guest is. */
export enum HeaderVersion {
  /** Has come back from the partner with a code. */
  Version1,
  Version2,
  /** Is linked. */
  Version3,
}

export function getHeaderVersion(isLinked: boolean, hasCode: boolean): HeaderVersion {
  if (isLinked) return HeaderVersion.Version3;
  return hasCode ? HeaderVersion.Version1 : HeaderVersion.Version2;
}

/** What the bundler gives for a file: its number on a phone, its address in a browser. */
declare module '*.ttf' {
  const asset: number;
  export default asset;
}
declare module '*.otf' {
  const asset: number;
  export default asset;
}
declare module '*.png' {
  const asset: number;
  export default asset;
}
declare module '*.webp' {
  const asset: number;
  export default asset;
}
declare module '*.svg' {
  const asset: number;
  export default asset;
}
declare module '*.webm' {
  const asset: number;
  export default asset;
}
declare module '@react-native/assets-registry/registry' {
  export function getAssetByID(id: number): unknown;
}

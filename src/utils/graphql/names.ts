/** `CreateOTPIfUserExists` becomes `CreateOtpIfUserExists`: each word has one capital. */
export const pascalCase = (name: string): string =>
  /[A-Z]{2}|_/.test(name)
    ? name
        .replaceAll(/([a-z0-9])([A-Z])/g, '$1 $2')
        .replaceAll(/([A-Z])([A-Z][a-z])/g, '$1 $2')
        .split(/[ _]/)
        .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
        .join('')
    : name.charAt(0).toUpperCase() + name.slice(1);

const withSuffix = (name: string, suffix: string): string =>
  name.endsWith(suffix) ? name : name + suffix;

export const fragmentType = (name: string): string => withSuffix(pascalCase(name), 'Fragment');
export const operationType = (name: string, kind: 'Query' | 'Mutation'): string =>
  withSuffix(pascalCase(name), kind);

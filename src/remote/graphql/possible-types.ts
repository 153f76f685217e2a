/** Which types stand behind each abstract type of the content service. */
const possibleTypes: Record<string, string[]> = {};
export default possibleTypes;

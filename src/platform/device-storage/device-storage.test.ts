const mockKept = new Map<string, string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  setItem: async (key: string, value: string) => void mockKept.set(key, value),
}));

const { deviceStorage } = jest.requireActual<typeof import('.')>('.');

it('keeps nothing that a phone could not read again, and all that it can', async () => {
  await deviceStorage.setItem('plain', 'a'.repeat(1_900_000));
  await expect(deviceStorage.setItem('accents', 'é'.repeat(1_900_000))).rejects.toThrow(RangeError);
  expect([...mockKept.keys()]).toEqual(['plain']);
});

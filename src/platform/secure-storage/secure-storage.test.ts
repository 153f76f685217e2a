import type { SecureStorage } from '.';

const mockDevice = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockDevice.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => void mockDevice.set(name, value),
}));

function startApp(): SecureStorage {
  jest.resetModules();
  return jest.requireActual<typeof import('.')>('.').secureStorage;
}

it('keeps a new sign-in, also where the list of what it keeps was spoilt', async () => {
  mockDevice.set('index', '["tok');
  await startApp().setItem('token', 'a');
  expect(await startApp().loadAll()).toEqual({ token: 'a' });
});

import { toContentLink, toFramedAddress } from './content-link';

test.each([
  ['/menu', '/menu', undefined],
  ['menu', '/menu', undefined],
  ['/\\elsewhere.example', '/elsewhere.example', undefined],
  ['//elsewhere.example/a', 'https://elsewhere.example/a', 'https://elsewhere.example/a'],
  [' https://jobs.example/a?b ', 'https://jobs.example/a?b', 'https://jobs.example/a?b'],
  [
    'https://www.velkaro.example/terms#fees',
    '/terms#fees',
    'https://www.velkaro.example/terms#fees',
  ],
  ['mailto:help@velkaro.example', 'mailto:help@velkaro.example', undefined],
  ['http://jobs.example', 'http://jobs.example/', undefined],
  ['javascript:alert(1)', undefined, undefined],
  ['', undefined, undefined],
  [null, undefined, undefined],
])('%s leads to %s, and shows %s in a frame', (address, link, framed) => {
  expect([toContentLink(address), toFramedAddress(address)]).toEqual([link, framed]);
});

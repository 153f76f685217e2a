import { getPaths } from './get-paths';

test('the menu follows the content service, with an address for every page', () => {
  const about = { title: 'About', localeTitle: { locale: 'À propos' }, path: { current: 'about' } };
  const jobs = { title: 'Jobs', path: null, redirectUrl: { locale: 'https://jobs.example' } };
  const entries = [
    about,
    { name: { locale: 'More' }, pages: [jobs, { title: 'Empty', path: null }] },
    { name: { locale: 'Nothing' }, pages: null },
  ];
  expect(getPaths(entries)).toEqual([
    { title: '', items: [{ title: 'À propos', path: '/about' }] },
    {
      title: 'More',
      items: [
        { title: 'Jobs', path: 'https://jobs.example' },
        { title: 'Empty', path: '/' },
      ],
    },
    { title: 'Nothing', items: [] },
  ]);
});

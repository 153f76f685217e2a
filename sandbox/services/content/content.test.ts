/** @jest-environment node */
import { print, type DocumentNode, type OperationDefinitionNode } from 'graphql';

import * as content from '@/generated/sanity-graphql';
import { GetStaticPageQuery, GetStaticPageRoutesQuery } from '@/remote/content/static-page-queries';

import { realFetch } from '../../../tools/jest/real-fetch';
import { offers, quests, rewards } from '../../brand/loyalty';
import { products, sections } from '../../brand/menu';
import { startSandbox, type Sandbox } from '../../server';

import { hasAsset, readImage } from './assets';
import { documents, documentsById } from './documents';

/**
 * The documents and answers are looked through without their types, so every field has to be
 * checked before use.
 */
type Json = Record<string, unknown>;

const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null;

/** Calls back for every record within a value, with the way to it. */
function walk(value: unknown, path: string, visit: (record: Json, path: string) => void): void {
  // Texts, numbers and null end the descent here.
  if (!isRecord(value)) return;
  // A list is no record itself, but its items are visited, with their index in the path, as in
  // `.0.title`.
  if (!Array.isArray(value)) visit(value, path);
  for (const [name, part] of Object.entries(value)) walk(part, `${path}.${name}`, visit);
}

/**
 * Takes out the names and values that are technical and would count as words:
 * `{"_type":"block","style":"normal"}` shrinks to `{,}`. Only values that are strings go.
 */
const textOf = (value: unknown) =>
  JSON.stringify(value ?? '').replace(/"(_\w+|style|marks)":"[^"]*"/g, '');
/**
 * A plain string has words unless it is blank, so `100` counts. Anything else is judged by its
 * JSON and needs two letters in a row; null and an empty list have none.
 */
const hasWords = (value: unknown) =>
  typeof value === 'string' ? value.trim() !== '' : /[A-Za-z]{2}/.test(textOf(value));

describe('the documents', () => {
  it('refer to nothing that isn’t there', () => {
    // Gathers all the misses with their paths before comparing, so that one failing run shows the
    // whole list.
    const missing: string[] = [];
    walk(documents, '', ({ _ref: id }, path) => {
      if (typeof id !== 'string') return;
      // The prefix tells where to look: pictures and files are sought among the assets, all else
      // among the documents.
      const isAsset = /^(image|file)-/.test(id);
      if (isAsset ? !hasAsset(id) : !documentsById.has(id)) missing.push(`${path}: ${id}`);
    });
    expect(missing).toEqual([]);
    // Two documents with the same id would share one entry in the map, and its size would fall
    // short.
    expect(documentsById.size).toBe(documents.length);
  });

  it('say in French what they say in English', () => {
    const halves: string[] = [];
    walk(documents, '', (record, path) => {
      // Compares only whether there are words, not what they say. A field that is empty in both
      // languages passes; one filled in only one of them is reported.
      if ('en' in record && hasWords(record.en) !== hasWords(record.fr)) halves.push(path);
    });
    expect(halves).toEqual([]);
  });

  it('describe all that the gateway sells and gives', () => {
    // Products and sections carry the id of their document directly, whereas offers, rewards and
    // quests name it in `contentId`.
    const ids = [...products, ...sections].map(({ id }) => id);
    const gifts = [...offers, ...rewards, ...quests].map(({ contentId }) => contentId);
    expect([...ids, ...gifts].filter((id) => !documentsById.has(id))).toEqual([]);
  });
});

/** What each query asks for. Those that aren't here ask without variables. */
const variables: Record<string, Json> = {
  GetPicker: { id: 'picker-bites' },
  GetMenuPickerById: { id: 'picker-bites' },
  GetPickerPlus: { id: 'picker-bites' },
  GetPickerAvailability: { id: 'picker-bites' },
  GetProductCategory: { id: 'category-drinks' },
  GetItem: { id: 'item-flame-classic' },
  GetMenuItemById: { id: 'item-flame-classic' },
  GetItemPlus: { id: 'item-flame-classic' },
  GetItemImage: { id: 'item-flame-classic' },
  GetItemAvailability: { id: 'item-egg-muffin' },
  allItems: { where: { _id_in: ['item-fries'] } },
  GetCombo: { id: 'combo-classic' },
  GetMenuComboById: { id: 'combo-classic' },
  GetComboPlus: { id: 'combo-classic' },
  GetComboAvailability: { id: 'combo-classic' },
  GetSection: { id: 'section-burgers' },
  GetSectionAvailability: { id: 'section-breakfast' },
  GetMenuSections: { id: 'menu-default' },
  featureMenu: { featureMenuId: 'feature-menu-singleton' },
  featureStaticMenu: { featureStaticMenuId: 'feature-static-menu-singleton' },
  LoyaltySystemwideOffersByEngineId: { ids: ['engine-offer-two-off'] },
  LoyaltySystemwideOffersByIds: { ids: ['offer-two-off'] },
  LoyaltyOfferGroupsByIds: { ids: ['offer-group-lunch'] },
  LoyaltyOfferConfigs: { ids: ['engine-offer-thanks'] },
  LoyaltyOfferTemplates: { ids: ['engine-offer-template-birthday'] },
  LoyaltyPersonalizeOffers: {
    configEngineIds: ['engine-offer-thanks'],
    templateEngineIds: ['engine-offer-template-birthday'],
  },
  featureSortedLoyaltyOfferGroups: { id: 'feature-loyalty-offers-ui-singleton' },
  featureSortedLoyaltyOffers: { id: 'feature-loyalty-offers-ui-singleton' },
  loyaltyOffersUILoggedIn: { id: 'feature-loyalty-offers-ui-singleton' },
  loyaltyOffersUILoggedOut: { id: 'feature-loyalty-offers-ui-singleton-experiment' },
  loyaltyOffersUICooldownContent: { id: 'feature-loyalty-offers-ui-singleton' },
  loyaltyOffersUIIncentiveNotAvailable: { id: 'feature-loyalty-offers-ui-singleton' },
  featureEarningCalculation: { id: 'earningCalculation' },
  systemwidePromotion: { id: 'promotion-double-points' },
  systemwidePromotionMessage: { id: 'promotion-double-points' },
  GetOfferById: { id: 'offer-apology' },
  LoyaltyRewardsByEngineId: { ids: ['engine-reward-item-coffee'] },
  CmsConfigRewards: { ids: ['config-reward-coffee'] },
  rewardsSection: { rewardsSectionId: 'rewards-featured' },
  featureLoyaltyHowItWorks: {
    featureLoyaltyHowItWorksId: 'feature-loyalty-how-it-works-ui-singleton',
  },
  featureLoyaltyClaimPointsContent: { featureClaimPointsUIId: 'claim-points-ui-singleton' },
  featureLoyaltyMyCodeContent: { featureMyCodeId: 'my-code-singleton' },
  GetRestaurantLoyaltyEnabled: { storeId: 'restaurant_1101' },
  GetRestaurants: { filter: { number: '1101' }, limit: 1 },
  birthdayLegalText: { loyaltyContentId: 'loyalty-content' },
  getLoyaltyQuestConfigUI: { configId: 'config-quest-breakfast' },
  getCmsQuestsCardByIds: { ids: ['quest-breakfast'] },
  getCmsQuestDetailById: {
    swQuestId: 'quest-breakfast',
    requirementIds: ['item-coffee', 'combo-classic'],
  },
  marketingCardGroups: { where: { _id_in: ['cards-home'] } },
  marketingTileGroups: { where: { _id_in: ['tiles-home'] } },
  getFeatureExternalCampaignBySlug: { slug: 'match-day' },
  featureAppHomePage: {
    featureHomePageId: 'feature-home-page-singleton',
    isUserAuthenticated: true,
  },
  featureWebHomePage: { featureHomePageId: 'feature-home-page-singleton' },
  simpleHomePage: { simpleHomePageId: 'simple-home-default' },
  alert: { alertId: 'alert-holidays' },
  appDownload: { appDownloadId: 'app-download' },
  featureMarquellUI: { featureMarquellUIId: 'marquell-singleton' },
  featureDisclaimers: { featureDisclaimersId: 'feature-disclaimers-singleton' },
  featureNavigation: { featureNavigationId: 'feature-navigation-singleton' },
  featureDonation: { featureDonationId: 'feature-donation-singleton' },
  featureFoodware: { featureFoodwareId: 'feature-foodware-singleton' },
  featureFooter: { featureFooterId: 'feature-footer-singleton' },
  GetSupportData: { supportDataId: 'support-data-singleton' },
  GetSupportSubcategory: { id: 'support-points' },
  GetSupportCategoryGroup: { id: 'support-orders' },
  featureLayout: { featureLayoutId: 'feature-layout-singleton' },
  featureGeolocationMapMarkers: {
    featureGeolocationMapMarkersId: 'feature-geolocation-map-markers-singleton',
  },
  featureStaticImages: { id: 'feature-static-images-singleton' },
  featureAccount: { featureAccountId: 'feature-account-singleton' },
  featureAccountForm: { featureAccountFormId: 'feature-account-form-singleton' },
  featureAccountDeletePage: { featureAccountDeletePageId: 'feature-account-delete-page-singleton' },
  staticNutritionPage: { id: 'page-nutrition' },
  featureNutrition: { featureNutritionId: 'feature-nutrition-singleton' },
  GetStaticPage: { id: 'page-about' },
};

/** The screens of the loyalty programme share their documents, under three names. */
const shared = {
  featureLoyaltyUIId: 'feature-loyalty-ui-singleton',
  featureLoyaltyQuestsUIId: 'feature-loyalty-quests-ui-singleton',
  featureLoyaltyRewardListCategoriesId: 'reward-list-singleton',
  id: 'feature-loyalty-ui-singleton',
};

/**
 * One row for each query: its name for the test's title, the document and its variables. The
 * generated module exports other things too, so only names that end in `Document` are taken. The
 * two page queries are written elsewhere and have to be added by hand.
 */
const queries = [
  ...Object.entries(content)
    .filter(([name]) => name.endsWith('Document'))
    .map(([, document]) => document as DocumentNode),
  GetStaticPageQuery,
  GetStaticPageRoutesQuery,
].map((document) => {
  // Counts on the operation being the first definition in its document, ahead of any fragments.
  const { name, variableDefinitions = [] } = document.definitions[0] as OperationDefinitionNode;
  const wanted = variableDefinitions.map(({ variable }) => variable.name.value);
  // Passes on just the shared ids that the query declares. One that declares only
  // `$featureLoyaltyUIId` gets that and nothing else.
  const usual = Object.fromEntries(Object.entries(shared).filter(([key]) => wanted.includes(key)));
  // A query's own entry in the table replaces the shared ids altogether; the two are not merged.
  // So a loyalty query that gets an entry there has to list all that it needs.
  return [name!.value, document, variables[name!.value] ?? usual] as const;
});

describe('the content service', () => {
  // One sandbox serves all the queries, which only read from it.
  let sandbox: Sandbox;
  beforeAll(async () => {
    sandbox = await startSandbox();
  });
  afterAll(() => sandbox.close());

  // Sends a query as a GET with all of it in the address, and returns the answer's JSON, errors
  // included, for the caller to judge.
  const ask = async (document: DocumentNode, values: Json, language: string) => {
    // The language stands in the query's text and not in its variables, so it is swapped after
    // printing. `_LANG_` becomes `fr`, `locale: en` becomes `locale: fr`, and `localeRaw: enRaw`
    // becomes `localeRaw: frRaw`. For English the second step changes nothing.
    const query = print(document)
      .replaceAll('_LANG_', language)
      .replace(/\b(locale(?:Raw)?: )en(Raw)?\b/g, `$1${language}$2`);
    const search = new URLSearchParams({ query, variables: JSON.stringify(values) });
    const answer = await realFetch(
      `${sandbox.url}/content/v1/graphql/dev_zu_us/default?${search.toString()}`,
    );
    return (await answer.json()) as { data?: Json; errors?: { message: string }[] };
  };

  // Guards the list itself: if the filter by name missed some exports, the tests below would
  // simply run fewer rows and still pass. A query that is added or taken away needs a new number
  // here.
  it('has 101 queries and the pages’ two to answer', () => expect(queries).toHaveLength(103));

  it.each(queries)('answers %s in both languages', async (_name, document, values) => {
    // Both languages are asked with the same variables, so any difference between the answers
    // comes from the language.
    const [english, french] = await Promise.all(
      ['en', 'fr'].map((language) => ask(document, values, language)),
    );
    // Comes first, since an answer without data would give an empty list below and pass that
    // check.
    expect([english!.errors, french!.errors]).toEqual([undefined, undefined]);
    const answers = Object.values(english!.data ?? {});
    // Every root field has found its document, every list at least one.
    expect(answers.filter((value) => !value || (Array.isArray(value) && !value.length))).toEqual(
      [],
    );
    // Compared as text, which shows a difference at any depth.
    const [before, after] = [JSON.stringify(english), JSON.stringify(french)];
    // A category that is named by its points reads the same in both.
    const hasTexts = /"locale(Raw)?":("[^"]*\p{L}|\[)/u.test(before);
    // Fails only when the English answer has text to translate and the French one is the same to
    // the letter. `"locale":"Fries"` counts as text, `"locale":"100"` doesn't, and a `localeRaw`
    // that holds a list always does. One translated field is enough to pass.
    expect(hasTexts && after === before).toBe(false);
  });

  it('answers in its own query language, and says what is wrong with a query', async () => {
    const url = `${sandbox.url}/content/v1/data/query/dev_zu_us`;
    const query = "*[_type == 'restaurant' && number == $storeNumber]{name}";
    // A parameter's value is JSON, hence the inner quotes: without them 1101 would be a number,
    // and it would not equal the restaurant's number, which is a string.
    const search = new URLSearchParams({ query, $storeNumber: '"1101"' });
    const found = await (await realFetch(`${url}?${search.toString()}`)).json();
    expect(found.result).toEqual([{ name: 'Bayside' }]);
    // Leaves out offers without an incentive and those whose first one is a discount. For the
    // others it asks for the ids behind that incentive: a picker is followed to its options, a
    // combo or an item gives its own reference, and a kind that is neither picker nor combo is
    // also spread whole.
    const incentives = `*[_type in ['systemwideOffer', 'configOffer'] && defined(incentives[0]) && !(incentives[0]._type in ['offerDiscount'])]{"refs": incentives[0]{_type == 'picker' => @->{"_ref": options[].option._ref},(_type == 'combo' || _type == 'item') => {_ref},(_type != 'combo' && _type != 'picker') => @}}.refs._ref`;
    // The same address takes a query by POST, with the parameters as an object in the body instead
    // of `$` names in the address.
    const posted = await realFetch(url, {
      method: 'POST',
      body: JSON.stringify({ query: incentives, params: {} }),
    });
    // The options of one picker stay together as a list within the result, which is why the
    // expected element is itself an array.
    expect((await posted.json()).result).toContainEqual([
      'item-little-sundae',
      'item-little-brownie',
    ]);
    // The query breaks off after its bracket. The error has to repeat it as it was sent, along
    // with some description, whose wording is left open.
    const wrong = await (await realFetch(`${url}?query=*[`)).json();
    expect(wrong.error).toMatchObject({ query: '*[', description: expect.any(String) });
  });

  it('has the files that its documents name, pictures as wide as asked', async () => {
    const get = (path: string) => realFetch(`${sandbox.url}/content/${path}`);
    // The name says 800 by 600, but the `w` in the address goes before the name's own width.
    const picture = await get('images/project/dev_us/giftcard-800x600.png?w=120');
    expect(picture.headers.get('content-type')).toBe('image/png');
    // Asks the function behind the service for the same picture, to have its bytes as a Buffer.
    const png = readImage('giftcard-800x600.png', '120')?.body as Buffer;
    // A PNG starts with 8 bytes of signature, then 4 for the first chunk's length and 4 for its
    // name, so the width stands at byte 16, high byte first.
    expect(png.readUInt32BE(16)).toBe(120);
    expect((await (await get('files/dots.json')).json()).layers).toHaveLength(3);
    // The size in this name is well formed; it is the key `nothing` that belongs to no picture.
    expect((await get('images/project/dev_us/nothing-800x600.png')).status).toBe(404);
  });
});

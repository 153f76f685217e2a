import { Circle, G, Path, Rect, Text as SvgText } from 'react-native-svg';

import { primitive } from '../../zu/primitives';

import { BROWN, card, cardOutline, draw, drawAt, picture } from './draw';
import { registerSVG, type Drawing } from './registry';

const { zu } = primitive;

/** The sign of the points currency, a crown in a coin, in a box of 32 by 32. */
export const POINTS_MARK =
  'M16 1a15 15 0 1 1 0 30 15 15 0 0 1 0-30Zm0 2.6a12.4 12.4 0 1 0 0 24.8 12.4 12.4 0 0 0 0-24.8ZM8 10.5l4.3 3.2L16 8l3.7 5.7 4.3-3.2-1.7 10.7H9.7Z';

const twoCircles = (left: string, right: string) => (
  <G>
    <Circle cx={9.5} cy={12} r={4.6} fill={left} />
    <Circle cx={14.5} cy={12} r={4.6} fill={right} fillOpacity={0.85} />
  </G>
);
const note = (
  <G>
    <Rect x={3.5} y={7.5} width={17} height={9} rx={1} fill="#198737" />
    <Circle cx={12} cy={12} r={2.6} fill="#FFFFFF" />
    <Path d="M12 10.4v3.2" stroke="#198737" strokeWidth={1} />
  </G>
);
const ribbon = (
  <G>
    <Path d="M8 4.5v15M.5 11h23" stroke={zu.$meltyYellow} strokeWidth={2} />
    <Path d="M8 10.5c-3-4-5.5-1-3.5.5zm0 0c3-4 5.5-1 3.5.5z" fill={zu.$meltyYellow} />
  </G>
);
const stripe = <Path d="M1 8.2h22" stroke={BROWN} strokeWidth={2.4} />;
const brownCard = (
  <G>
    <Rect x={1} y={5} width={22} height={14} rx={2} fill="none" stroke={BROWN} strokeWidth={1.4} />
    {stripe}
  </G>
);
const check = 'M9.2 16.6 4.8 12.2l-1.5 1.5 5.9 5.9L21.8 7l-1.5-1.5z';
const pointsOnCard = (
  <G scale={0.36} x={6.2} y={6.2}>
    <Path d={POINTS_MARK} fill={BROWN} fillRule="evenodd" />
  </G>
);

const networks = (border: boolean): Record<string, Drawing> => ({
  Amex: card({ border, fill: '#2E77BC', text: 'AMEX' }),
  Applepay: card({ border, text: 'Pay', textColor: '#000000', textSize: 7 }),
  CashApp: card({ border, fill: '#00C244', text: '$', textSize: 11 }),
  Cash: card({ border, children: note }),
  MirelCreditCard: card({ border, children: pointsOnCard }),
  Diners: card({ border, children: twoCircles('#0079BE', '#0079BE') }),
  Discover: card({ border, text: 'DISCOVER', textColor: '#F76F20', textSize: 4.2 }),
  GiftCard: card({ border, fill: zu.$fieryRed, children: ribbon }),
  GooglePay: card({ border, text: 'G Pay', textColor: '#3C4043', textSize: 6 }),
  Jcb: card({ border, text: 'JCB', textColor: '#0E4C96', textSize: 7.5 }),
  Mastercard: card({ border, children: twoCircles('#EB001B', '#F79E1B') }),
  PayPal: card({ border, text: 'PayPal', textColor: '#003087', textSize: 5.4, italic: true }),
  Visa: card({ border, text: 'VISA', textColor: '#1434CB', textSize: 7.5, italic: true }),
  Venmo: card({ border, fill: '#008CFF', text: 'venmo', textSize: 5.6 }),
});
const bordered = networks(true);
const plain = networks(false);

/** A company's name as it signs with it, as wide as its box. */
const wordMark = (viewBox: string, y: number, size: number, text: string, color: string) => {
  const [left = 0, , width = 0] = viewBox.split(' ').map(Number);
  return picture(
    viewBox,
    <SvgText
      x={left + width / 2}
      y={y}
      fontSize={size}
      fontFamily="Tessel-Bold"
      fill={color}
      textAnchor="middle"
    >
      {text}
    </SvgText>,
  );
};

const carFront =
  'M18.9 6c-.2-.6-.8-1-1.4-1h-11c-.7 0-1.2.4-1.4 1L3 12v8c0 .6.4 1 1 1h1c.6 0 1-.4 1-1v-1h12v1c0 .6.4 1 1 1h1c.6 0 1-.4 1-1v-8zM6.5 16a1.5 1.5 0 1 1 0-3 1.5 1.5 0 0 1 0 3m11 0a1.5 1.5 0 1 1 0-3 1.5 1.5 0 0 1 0 3M5 11l1.5-4.5h11L19 11z';
const phone =
  'M17 1H7a2 2 0 0 0-2 2v18c0 1.1.9 2 2 2h10a2 2 0 0 0 2-2V3a2 2 0 0 0-2-2m0 17H7V5h10z';
const playButton =
  'M23 7.5a3 3 0 0 0-2-2C19 5 12 5 12 5s-7 0-9 .5a3 3 0 0 0-2 2C.5 9 .5 12 .5 12s0 3 .5 4.5a3 3 0 0 0 2 2c2 .5 9 .5 9 .5s7 0 9-.5a3 3 0 0 0 2-2c.5-1.5.5-4.5.5-4.5s0-3-.5-4.5M9.7 15.3V8.7l6 3.3z';

/** In the order in which catalogues list them. */
export const sharedDrawings = {
  AddCard: picture(
    '0 0 24 24',
    <G>
      {cardOutline('#FFFFFF')}
      <Path d="M12 8.5v7M8.5 12h7" stroke={BROWN} strokeWidth={1.6} />
    </G>,
  ),
  AmazonPay: card({ text: 'pay', textColor: '#232F3E', textSize: 7 }),
  Amex: bordered.Amex!,
  Applepay: bordered.Applepay!,
  ApplePayMark: wordMark('0 -25 120 120', 52, 50, 'Pay', '#000000'),
  ApplepayNoBorder: plain.Applepay!,
  Back: draw('0 0 24 24', 'M20 11H7.8l5.6-5.6L12 4l-8 8 8 8 1.4-1.4L7.8 13H20z'),
  CalendarToday: draw(
    '0 0 24 24',
    'M20 3h-1V1h-2v2H7V1H5v2H4a2 2 0 0 0-2 2v16c0 1.1.9 2 2 2h16a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2m0 18H4V8h16zM7 11h5v5H7z',
  ),
  MapOutline: draw(
    '0 0 24 24',
    'm20.5 3-.2 0L15 5.1 9 3 3.4 4.9c-.2.1-.4.3-.4.5v15.1c0 .3.2.5.5.5l.2 0L9 18.9l6 2.1 5.6-1.9c.2-.1.4-.3.4-.5V3.5c0-.3-.2-.5-.5-.5M15 19l-6-2.1V5l6 2.1z',
  ),
  Cash: bordered.Cash!,
  CashAppLogoMark: card({ fill: '#00C244', border: false, text: '$', textSize: 12 }),
  CashApp: bordered.CashApp!,
  CashAppNoBorder: plain.CashApp!,
  CashNoBorder: plain.Cash!,
  CashAppWhiteBorder: picture(
    '0 0 24 24',
    <G>
      {cardOutline('#00C244', '#FFFFFF')}
      <Path
        d="M12 8v8M14 9.6c-1.3-1-4-.8-4 .7 0 1.7 4 1 4 2.9 0 1.6-2.8 1.7-4.2.6"
        stroke="#FFFFFF"
        fill="none"
      />
    </G>,
  ),
  CheckFill: draw('0 0 24 24', {
    d: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20m-2 15-5-5 1.4-1.4L10 14.2l7.6-7.6L19 8z',
    evenOdd: true,
  }),
  CheckMark: draw('0 0 24 24', check),
  CheckMarkGreen: picture(
    '0 0 19 19',
    <G>
      <Circle cx={9.5} cy={9.5} r={7} fill="#FFFFFF" />
      <Path
        d="M9.5 0a9.5 9.5 0 1 0 0 19 9.5 9.5 0 0 0 0-19M7.6 14.25 2.85 9.5l1.34-1.340L7.6 11.560l7.21-7.22 1.34 1.350z"
        fill="#198737"
        fillRule="evenodd"
      />
    </G>,
    19,
  ),
  CheckMarkWhite: draw('0 0 24 24', { d: check, fill: '#FFFFFF' }),
  MirelCreditCard: bordered.MirelCreditCard!,
  MirelCreditCardNoBorder: plain.MirelCreditCard!,
  Diners: bordered.Diners!,
  DinersNoBorder: plain.Diners!,
  Discover: bordered.Discover!,
  DiscoverNoBorder: plain.Discover!,
  DuplicateItem: drawAt(
    30,
    '0 0 30 30',
    'M13 7a8 8 0 1 0 0 16 8 8 0 0 0 0-16m4 9h-3v3h-2v-3H9v-2h3v-3h2v3h3z',
    'M19.5 7.3v2.2a6 6 0 0 1 0 11v2.2a8 8 0 0 0 0-15.4',
  ),
  DriveThru: draw('0 0 24 24', carFront),
  EmptyCreditCard: picture('0 0 24 24', brownCard),
  SmallCreditCardWhite: draw('0 0 24 24', {
    d: 'M4 5a2 2 0 0 0-2 2v10c0 1.1.9 2 2 2h16a2 2 0 0 0 2-2V7a2 2 0 0 0-2-2zm0 2h16v2H4zm0 4h16v6H4z',
    fill: '#FFFFFF',
    evenOdd: true,
  }),
  SmallGiftCardWhite: draw('0 0 24 24', {
    d: 'M20 6h-2.2c.8-2.4-2.6-4.5-4.6-2.2L12 5.2l-1.2-1.4C8.8 1.5 5.4 3.6 6.2 6H4a2 2 0 0 0-2 2v11c0 1.1.9 2 2 2h16a2 2 0 0 0 2-2V8a2 2 0 0 0-2-2M4 15h16v2H4z',
    fill: '#FFFFFF',
    evenOdd: true,
  }),
  GPayMark: wordMark('0 -25 120 120', 50, 42, 'G Pay', '#3C4043'),
  GooglePay: bordered.GooglePay!,
  GooglePayBrand: wordMark('0 0 753 400', 290, 270, 'G Pay', '#3C4043'),
  GooglePayNoBorder: plain.GooglePay!,
  GiftCard: bordered.GiftCard!,
  GiftCardNoBorder: plain.GiftCard!,
  HotelClass: draw(
    '0 0 24 24',
    'm8.6 14.3 1.5-4.9L6 6.5h5L12.5 2 14 6.5h5l-4.1 2.9 1.5 4.9-3.9-3z',
    'M4 18h16v2H4z',
  ),
  Instagram: draw('0 0 24 24', {
    d: 'M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5m0 2a3 3 0 0 0-3 3v10a3 3 0 0 0 3 3h10a3 3 0 0 0 3-3V7a3 3 0 0 0-3-3zm5 3a5 5 0 1 1 0 10 5 5 0 0 1 0-10m0 2a3 3 0 1 0 0 6 3 3 0 0 0 0-6m5.3-3.5a1.2 1.2 0 1 1 0 2.4 1.2 1.2 0 0 1 0-2.4',
    evenOdd: true,
  }),
  Jcb: bordered.Jcb!,
  JcbNoBorder: plain.Jcb!,
  Filters: draw(
    '0 0 24 24',
    'M3 17v2h6v-2zM3 5v2h10V5zm10 16v-2h8v-2h-8v-2h-2v6zM7 9v2H3v2h4v2h2V9zm14 4v-2H11v2zm-6-4h2V7h4V5h-4V3h-2z',
  ),
  Mastercard: bordered.Mastercard!,
  MastercardNoBorder: plain.Mastercard!,
  Masterpass: card({ children: twoCircles('#F79E1B', '#EB001B') }),
  MobileOrderDriveThru: draw(
    '0 0 24 24',
    'M15 2H5a2 2 0 0 0-2 2v16c0 1.1.9 2 2 2h4v-4H5V5h10v3h2V4a2 2 0 0 0-2-2',
    'M20.7 11.6c-.1-.4-.5-.6-.9-.6h-6.6c-.4 0-.8.2-.9.6L11 15.4v5c0 .3.3.6.6.6h.7c.4 0 .7-.3.7-.6v-.7h7v.7c0 .3.3.6.7.6h.6c.4 0 .7-.3.7-.6v-5zM12.7 14.7l.9-2.6h5.8l.9 2.6z',
  ),
  Mobile: draw('0 0 24 24', phone),
  Next: draw('0 0 24 24', 'm12 4-1.4 1.4 5.6 5.6H4v2h12.2l-5.6 5.6L12 20l8-8z'),
  PaymentMethods: picture('0 0 24 24', brownCard),
  PayPal: bordered.PayPal!,
  PayPalNoBorder: plain.PayPal!,
  PayPalLogo: wordMark('0 0 200 53', 43, 54, 'PayPal', '#003087'),
  Remove: drawAt(
    30,
    '0 0 30 30',
    'M9 22c0 1.1.9 2 2 2h8a2 2 0 0 0 2-2V10H9zM22 7h-3.5l-1-1h-5l-1 1H8v2h14z',
  ),
  Search: draw(
    '0 0 24 24',
    'M15.5 14h-.8l-.3-.3a6.5 6.5 0 1 0-.7.7l.3.3v.8l5 5 1.5-1.5zm-6 0a4.5 4.5 0 1 1 0-9 4.5 4.5 0 0 1 0 9',
  ),
  SodiumFlag: picture(
    '0 0 24 24',
    <G>
      <Path d="M12 2 23 21H1z" fill="#000000" />
      <Path d="M9 11h6l-1.2 2h-3.6zM10.5 13.5h3l1 5.5h-5z" fill="#FFFFFF" />
    </G>,
  ),
  Tiktok: draw(
    '0 0 24 24',
    'M16.6 5.8A4.3 4.3 0 0 1 15.5 3h-3.1v12.4a2.6 2.6 0 1 1-1.9-2.5V9.7a5.7 5.7 0 1 0 5 5.7V9a7.3 7.3 0 0 0 4.3 1.4V7.3s-1.9.1-3.2-1.5',
  ),
  Twitter: draw(
    '0 0 24 24',
    'M22.5 6c-.8.3-1.6.6-2.5.7.9-.5 1.6-1.4 1.9-2.4-.8.5-1.8.9-2.7 1.1a4.3 4.3 0 0 0-7.4 3.9A12.2 12.2 0 0 1 3 4.8a4.3 4.3 0 0 0 1.3 5.7c-.7 0-1.4-.2-1.9-.5a4.3 4.3 0 0 0 3.4 4.2c-.6.2-1.3.2-1.9.1a4.3 4.3 0 0 0 4 3A8.6 8.6 0 0 1 1.5 19a12.2 12.2 0 0 0 18.8-10.8c.9-.6 1.6-1.3 2.2-2.2',
  ),
  Visa: bordered.Visa!,
  VisaNoBorder: plain.Visa!,
  Venmo: bordered.Venmo!,
  VenmoNoBorder: plain.Venmo!,
  VenmoLogo: wordMark('0 0 1000 563', 365, 300, 'venmo', '#FFFFFF'),
  MarquellLogo: wordMark('0 0 75 26', 18, 15, 'Marquell+', zu.$blueMarquell),
  WhiteEmptyCreditCard: picture(
    '0 0 24 24',
    <G>
      {cardOutline('#FFFFFF')}
      {brownCard}
    </G>,
  ),
  Youtube: draw('0 0 24 24', { d: playButton, evenOdd: true }),
  Error: draw('0 0 24 24', {
    d: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20m1 15h-2v-2h2zm0-4h-2V7h2z',
    evenOdd: true,
  }),
  Work: draw('0.5 0.5 12.5 10.5', {
    d: 'M12 3H9.5V2c0-.6-.4-1-1-1h-3c-.6 0-1 .4-1 1v1H2c-.6 0-1 .4-1 1v6c0 .6.4 1 1 1h10c.6 0 1-.4 1-1V4c0-.6-.4-1-1-1M5.5 2h3v1h-3z',
    evenOdd: true,
  }),
  Lock: draw('0 0 24 24', {
    d: 'M18 8h-1V6A5 5 0 0 0 7 6v2H6a2 2 0 0 0-2 2v10c0 1.1.9 2 2 2h12a2 2 0 0 0 2-2V10a2 2 0 0 0-2-2m-6 9a2 2 0 1 1 0-4 2 2 0 0 1 0 4M9 8V6a3 3 0 1 1 6 0v2z',
    evenOdd: true,
  }),
} satisfies Record<string, Drawing>;

export type SharedDrawing = keyof typeof sharedDrawings;

for (const [name, drawing] of Object.entries(sharedDrawings)) registerSVG(name, drawing);

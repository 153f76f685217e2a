/*
 * Draws the design system in groups, each a component without props, and gathers them in parts,
 * from which the gallery page picks by name. Several groups run through lists of variants or
 * sample data; Fields, Choices and Layers also keep state so that their controls answer to
 * presses. Texts with a French version go through say, English first. Test ids such as show-toast
 * or open-sheet are the handles by which the gallery's tests press single elements.
 */
import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

import {
  ActionsheetContent,
  ActionsheetWrapper,
  KeyboardAwareActionSheetContent,
} from '@/components/action-sheet';
import { Card } from '@/components/common/card';
import { DateInput } from '@/components/common/date-input';
import { NumberInput as QuantityInput } from '@/components/common/number-input';
import { TextInput } from '@/components/common/text-input';
import { TextInputMask } from '@/components/common/text-input-mask';
import { LoyaltyPointsMedal } from '@/components/common/loyalty-points-medal';
import { CountrySelect } from '@/components/country-select';
import { Dialog } from '@/components/dialog';
import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { InlineModal } from '@/components/inline-modal';
import { Skeleton as PulsingSkeleton } from '@/components/loaders/skeleton';
import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { Modal } from '@/components/modal';
import { Picture } from '@/components/picture';
import { QRCode } from '@/components/qr-code';
import { ResponsiveCarousel, ResponsiveCarouselWrapper } from '@/components/responsive-carousel';
import { toaster } from '@/components/toaster';
import {
  AddToCartToast,
  AvailableOffersToast,
  CelebrationToast,
  RichToast,
  StandardToast,
} from '@/components/toaster/contents';
import {
  Actionsheet,
  Badge,
  Box,
  BrandLogo,
  Button,
  Carousel,
  Checkbox,
  Divider,
  FormControl,
  FormFieldControl,
  FormInput,
  FormSubmitButton,
  getIconNames,
  Header,
  HStack,
  Icon,
  IconButton,
  InlineAlert,
  Input,
  KitPopover,
  Link,
  ListItemCheckboxGroup,
  MarketingCarouselItem,
  NumberInput,
  Radio,
  RewardsBadge,
  Select,
  Skeleton,
  Spinner,
  Switch,
  Text,
  TextArea,
  ToggleButtonGroup,
  ValueStepper,
  VerticalCarouselItem,
  VStack,
} from '@/ruv';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { LinkBase } from '@/ruv/components/link-base';
import { buildImageUrl } from '@/remote/build-image-url';
import { useFormatMessage } from '@/state/intl/format-message';
import { Form } from '@/utils/form';

import { pictureAsset } from '../../sandbox/brand/pictures';

import { Frames } from './frames';
import { Products } from './products';
import { say } from './say';

/**
 * Wrapping keeps a row of many items inside a narrow window: at 360 px wide the rest moves to the
 * next line instead of running out at the right edge, which findMisfits would report.
 */
const Row = HStack.withConfig({ flexWrap: 'wrap', gap: '$3', alignItems: 'center' });
const noop = () => undefined;

/** A picture of the sandbox's menu. */
const photoOf = (food: string) => ({ asset: { _id: pictureAsset(food) } });

const TEXT_VARIANTS = [
  'hero',
  'headerOne',
  'headerTwo',
  'headerThree',
  'headerFour',
  'copyOne',
  'copyTwo',
  'bodyOne',
  'formUtility',
] as const;

/**
 * Each line starts with the name of its variant. findMisfits quotes the first 40 characters of a
 * text, so its report tells by the first word which variant it means.
 */
const Texts = () => (
  <VStack gap="$2">
    {TEXT_VARIANTS.map((variant) => (
      <Text key={variant} variant={variant}>
        {variant}: {say('Flame-grilled and ready', 'Grillé sur la flamme et prêt à emporter')}
      </Text>
    ))}
    <Link href="https://velkaro.example">
      {say('A link out of the app', 'Un lien qui mène à l’extérieur de l’application')}
    </Link>
    <LinkBase to="/menu" isUnderlined>
      {say('A link within the app', 'Un lien qui reste dans l’application')}
    </LinkBase>
  </VStack>
);

const BUTTONS = [
  'solid',
  'solid-reversed',
  'outline',
  'outline-v2',
  'outline-reversed',
  'ghost',
  'ghost-reversed',
  'utility',
] as const;
const ICON_BUTTONS = [
  'unstyled',
  'input',
  'solid',
  'solid-reversed',
  'outline',
  'outline-reversed',
  'ghost',
  'ghost-reversed',
] as const;
/**
 * Puts reversed variants on the reversed background: solid-reversed gets the token, solid gives
 * undefined and so no background of its own. It goes by the end of the name, so a new variant gets
 * its ground from how it is called.
 */
const groundOf = (variant: string) =>
  variant.endsWith('reversed') ? 'token.background-hero-reversed' : undefined;

const Buttons = () => {
  const formatMessage = useFormatMessage();
  // A numeric enum is at run time an object with both directions: one with FIRST and SECOND holds
  // FIRST: 0 and SECOND: 1, but also 0: 'FIRST' and 1: 'SECOND'. Keeping the entries whose value
  // is a number drops the way back, so each name comes once. The type guard tells TypeScript what
  // the filter has shown. If the enum had text values, nothing would pass.
  const variants = Object.entries(ActionButtonVariants).filter(
    (entry): entry is [string, ActionButtonVariants] => typeof entry[1] === 'number',
  );
  return (
    <VStack gap="$3">
      {variants.map(([name, variant]) => (
        <Row
          key={name}
          bg={name.includes('INVERSE') ? 'token.background-hero-reversed' : undefined}
        >
          <ActionButton variant={variant}>{name}</ActionButton>
          <ActionButton variant={variant} size={ActionButtonSizes.SMALL} disabled>
            {`${name} off`}
          </ActionButton>
        </Row>
      ))}
      <ActionButton fullWidth startIcon={<Icon variant="cart" color="white" />}>
        {formatMessage({ id: 'viewCart' })}
      </ActionButton>
      <ActionButton isLoading>Loading</ActionButton>
      {BUTTONS.map((variant) => (
        <Row key={variant} bg={groundOf(variant)} p="$1">
          <Button variant={variant}>{variant}</Button>
          <Button variant={variant} size="sm" isDisabled>
            {`${variant} off`}
          </Button>
        </Row>
      ))}
      {ICON_BUTTONS.map((variant) => (
        <Row key={variant} bg={groundOf(variant)} p="$1">
          <IconButton variant={variant} iconName="cart" aria-label={`Cart, ${variant}`} />
          <IconButton variant={variant} iconName="cart" aria-label="Cart, off" isDisabled />
        </Row>
      ))}
    </VStack>
  );
};

/**
 * The names come from the icon set itself, so an icon added there shows up here without a change
 * to this code.
 */
const Icons = () => (
  <Row>
    {getIconNames().map((name) => (
      <Icon key={name} name={name} size={8} />
    ))}
  </Row>
);

const Marks = () => (
  <Row>
    <BrandLogo variant="primary" aria-label="Velkaro" />
    <BrandLogo variant="ZuLogoTamselProg" padding={0} aria-label="Tamsel" />
    <LoyaltyPointsIcon />
    <LoyaltyPointsMedal points={250} size={80} />
    <QRCode barcode="123456789012" />
  </Row>
);

/**
 * Names starting with number show 12 and the others New: number-outline gives 12, default-outline
 * gives New.
 */
const BADGES = [
  'default-solid',
  'default-outline',
  'default-subtle',
  'number-solid',
  'number-outline',
  'number-subtle',
] as const;
const STATUSES = ['info', 'infoOutline', 'success', 'warning', 'error'] as const;

/**
 * The alert messages come from the app's own messages by id and follow the language through the
 * formatter, while the heading goes through say. Just info can be dismissed: the comparison is
 * exact, so infoOutline can't.
 */
const Notices = () => {
  const formatMessage = useFormatMessage();
  return (
    <VStack gap="$3">
      <Row>
        {BADGES.map((variant) => (
          <Badge key={variant} variant={variant} iconName="offer">
            {variant.startsWith('number') ? '12' : 'New'}
          </Badge>
        ))}
        <RewardsBadge>250</RewardsBadge>
        <RewardsBadge isLocked>700</RewardsBadge>
      </Row>
      <Header>{say('Alerts', 'Avertissements')}</Header>
      {STATUSES.map((status) => (
        <InlineAlert
          key={status}
          status={status}
          title={status}
          message={formatMessage({ id: 'cannotPlaceOrder' })}
          isDismissable={status === 'info'}
        />
      ))}
    </VStack>
  );
};

/**
 * The contents of toasts stand in the page as plain elements, without the toaster, so they can be
 * measured like other parts. Just the last button sends a real toast, through toaster.positive.
 * Its test id is also used in the modal of Layers; a test that opens one part alone meets one of
 * the two.
 */
const Toasts = () => (
  <VStack gap="$3">
    {(['success', 'error', 'info', 'neutral'] as const).map((variant) => (
      <StandardToast key={variant} text={`A toast that says ${variant}`} variant={variant} />
    ))}
    <AddToCartToast
      text={say(
        'Flame Double was added to your order',
        'Le Double Flamme a été ajouté à votre commande',
      )}
      image={photoOf('burger')}
    />
    <CelebrationToast
      title={say('Well done!', 'Félicitations, continuez comme ça!')}
      message={say('You have earned 50 Mirels', 'Vous avez obtenu 50 Mirels de plus')}
      points={50}
    />
    <AvailableOffersToast
      text={say('3 offers are waiting.', '3 offres vous attendent au restaurant.')}
      linkText={say('View offers', 'Voir les offres')}
    />
    <RichToast
      title={say('A new badge', 'Un nouvel insigne pour vous')}
      message={say('Five breakfasts in a week', 'Cinq déjeuners en une seule semaine')}
    />
    <ActionButton testID="show-toast" onPress={() => toaster.positive('Saved')}>
      {say('Show a toast', 'Afficher une notification')}
    </ActionButton>
  </VStack>
);

/**
 * Mixes fields that are fed from state with fields left to themselves. The e-mail field has its
 * error message from the start, so the error needs no typing. In the form, nick is the key in the
 * initial values, in the validator and in the name of the field, so a new name has to go into all
 * three places. An empty nickname gives a message, a filled one undefined.
 */
const Fields = () => {
  // The mask has nine places: four digits, a space that stands as it is and four more digits, as
  // in 1234 5678. What is typed goes through this state and back to the field.
  const [card, setCard] = useState('');
  // Kept as text, so a part may be empty or half typed. onChange names the part that changed and
  // the spread keeps the other two: month with 07 makes year 1990, month 07 and a day still empty.
  // The keys have to be called as DateInput calls its parts, as they are also handed over as its
  // props.
  const [date, setDate] = useState({ year: '1990', month: '', day: '' });
  return (
    <VStack>
      <FormControl isRequired>
        <FormControl.Label>{say('Name', 'Nom complet du titulaire')}</FormControl.Label>
        <Input aria-label="Name" placeholder="As on your card" />
        <FormControl.HelperText>
          {say(
            'We call it when your order is ready',
            'Nous l’appellerons lorsque votre commande sera prête au comptoir',
          )}
        </FormControl.HelperText>
      </FormControl>
      <TextInput
        label="E-mail"
        errorMessage={say(
          'This is no e-mail address',
          'Veuillez saisir une adresse de courriel valide',
        )}
        value="ann@"
      />
      <TextInput label="Off" isDisabled value="Can not be changed" />
      <TextInputMask
        label="Card number"
        value={card}
        onChangeText={setCard}
        mask={[/\d/, /\d/, /\d/, /\d/, ' ', /\d/, /\d/, /\d/, /\d/]}
      />
      <DateInput
        {...date}
        label={say('Date of birth', 'Date de naissance')}
        labelYear={say('Year', 'Année')}
        labelMonth={say('Month', 'Mois')}
        labelDay={say('Day', 'Jour')}
        hintMessage={say(
          'For your birthday treat',
          'Pour votre surprise d’anniversaire, valable une semaine',
        )}
        onChange={(part, text) => setDate({ ...date, [part]: text })}
      />
      <TextArea aria-label="Message" placeholder="What went wrong?" />
      <CountrySelect label={say('Country', 'Pays de résidence')} testID="country" />
      <Form
        initialValues={{ nick: '' }}
        validate={({ nick }) => ({ nick: nick ? undefined : 'A nickname is needed' })}
        onSubmit={noop}
      >
        <FormFieldControl name="nick" label={say('Nickname', 'Surnom')}>
          <FormInput testID="nick" />
        </FormFieldControl>
        <FormSubmitButton testID="submit">{say('Send', 'Envoyer')}</FormSubmitButton>
      </Form>
    </VStack>
  );
};

/**
 * say runs here as the module loads and not with each render, which works because the language is
 * fixed for as long as the page is open.
 */
const MODES = [
  { value: 'pickup', label: say('Pickup', 'À emporter') },
  { value: 'table', label: say('Table', 'À la table') },
  { value: 'car', label: say('To the car', 'À l’auto'), isDisabled: true },
];

/**
 * Some controls keep their own state, from props such as defaultValue; others get a value and a
 * handler from here. The checkbox list is given napkins and a handler that does nothing, so its
 * value stays the same whatever is pressed. The time stepper starts at the middle one of three
 * options, with a neighbour on both sides.
 */
const Choices = () => {
  // Shared by both quantity inputs: a press on Add one in the first raises the second too, from 2
  // to 3. Their buttons have different labels, as otherwise two with the same name would stand on
  // the page.
  const [quantity, setQuantity] = useState(2);
  // The setter is handed over as it is, so onToggle has to call it with the new value, not with an
  // event.
  const [isOn, setIsOn] = useState(true);
  const [mode, setMode] = useState('pickup');
  return (
    <VStack gap="$3">
      <Checkbox defaultIsChecked>{say('Ketchup', 'Ketchup aux tomates fraîches')}</Checkbox>
      <Checkbox>{say('Mustard', 'Moutarde')}</Checkbox>
      <Checkbox isDisabled isChecked isNullVariation>
        {say('Always inside', 'Toujours inclus dans votre repas, sans supplément')}
      </Checkbox>
      <Radio.Group defaultValue="here" aria-label="Where">
        <Radio value="here">{say('Eat here', 'Manger sur place')}</Radio>
        <Radio value="away">{say('Take away', 'Pour emporter')}</Radio>
        <Radio value="never" isDisabled>
          {say('Not today', 'Pas disponible aujourd’hui')}
        </Radio>
      </Radio.Group>
      <Switch aria-label="Offers by e-mail" isChecked={isOn} onToggle={setIsOn} />
      <Select aria-label="Size" defaultValue="m">
        <Select.Item value="s" label="Small" />
        <Select.Item value="m" label="Medium" />
      </Select>
      <ToggleButtonGroup aria-label="Mode" options={MODES} value={mode} onChangeValue={setMode} />
      <ValueStepper
        aria-label="Pickup time"
        testID="time"
        defaultValue="12:15"
        options={['12:00', '12:15', '12:30'].map((value) => ({ value, label: value }))}
      />
      <NumberInput testID="amount" defaultValue={3} max={12} />
      <QuantityInput
        value={quantity}
        onChange={setQuantity}
        min={1}
        max={9}
        hideNumberInput
        displayedValue={quantity}
        testID="displayed-quantity"
        ariaLabel="Quantity, displayed"
        decrementAriaLabel="Remove one"
        incrementAriaLabel="Add one"
      />
      <QuantityInput
        value={quantity}
        onChange={setQuantity}
        min={1}
        max={9}
        ariaLabel="Quantity"
        decrementAriaLabel="One less"
        incrementAriaLabel="One more"
      />
      <ListItemCheckboxGroup
        value={['napkins']}
        onChange={noop}
        listItems={[
          { value: 'napkins', label: say('Napkins', 'Serviettes de table en papier recyclé') },
          { value: 'straw', label: 'Straw' },
          { value: 'bag', label: 'Bag', disabled: true },
        ]}
      />
    </VStack>
  );
};

const FOODS = [
  { food: 'burger', name: say('Flame Double', 'Double Flamme au bacon'), price: '$6.99' },
  { food: 'rings', name: say('Onion Rings', 'Rondelles d’oignon'), price: '$3.49' },
  { food: 'shake', name: say('Vanilla Shake', 'Lait frappé à la vanille'), price: '$3.99' },
  { food: 'fries', name: say('Fries', 'Frites'), price: '$2.99' },
];

/**
 * The alternative text is empty since the header of the card already says what the picture shows;
 * a name here would be read twice.
 */
const Photo = ({ food }: { food: string }) => (
  <Picture image={photoOf(food)} alt="" width="126px" height="100px" objectFitContain />
);

const Cards = () => (
  <VStack gap="$3">
    <Carousel
      header={say('For you', 'Offert rien que pour vous cette semaine')}
      linkText={say('All', 'Tout afficher')}
      linkAction={noop}
      data={FOODS}
      renderItem={({ item }) => {
        // The cast holds because the data of this carousel is FOODS; with other data TypeScript
        // might not notice the mismatch. ResponsiveCarousel below uses its item without a cast.
        const { name, food, price } = item as (typeof FOODS)[number];
        return (
          <VerticalCarouselItem
            header={name}
            image={<Photo food={food} />}
            price={price}
            calories="640 Cal"
          />
        );
      }}
    />
    <Carousel header="Loading" isLoading />
    <ResponsiveCarouselWrapper
      header={say('Rewards', 'Récompenses')}
      linkText={say('All', 'Tout')}
      linkPath="/rewards"
      linkAccessibilityLabel="All rewards"
    >
      <ResponsiveCarousel
        data={FOODS.slice(1)}
        // Checkers of contrast reckon with faded texts as if they were faded twice.
        inactiveSlideOpacity={1}
        renderItem={({ item }) => (
          <VerticalCarouselItem
            header={item.name}
            image={<Photo food={item.food} />}
            rewardsBadge={<RewardsBadge>250</RewardsBadge>}
          />
        )}
      />
    </ResponsiveCarouselWrapper>
    <VerticalCarouselItem
      header={say('Fries', 'Frites')}
      image={<Photo food="fries" />}
      unavailable
      unavailableMessage={say('Not today', 'Non disponible')}
    />
    <MarketingCarouselItem
      header={say('Two for one', 'Deux pour le prix d’un')}
      content={say('Until Sunday', 'Jusqu’à dimanche dans les restaurants participants')}
      imageUri={buildImageUrl(photoOf('double-burger'), 'gallery', { width: 600 })}
    />
    <Card
      header={say('Breakfast is back', 'Les déjeuners sont de retour')}
      description={say(
        'Every day until eleven.',
        'Tous les jours jusqu’à onze heures dans les restaurants participants.',
      )}
      callToAction={say('Order', 'Commander maintenant')}
      termsLinkText={say('Terms', 'Conditions')}
    />
  </VStack>
);

const Waiting = () => (
  <VStack gap="$3">
    <Spinner aria-label="Loading" />
    <Skeleton />
    <Skeleton.Text />
    <PulsingSkeleton />
    <PulsingSkeleton shape="line" />
    <PulsingSkeleton shape="circle" />
    <Divider />
  </VStack>
);

/** A select that has been pressed. */
function OpenSelect() {
  // Effects run once the elements are in the document, so the select is there to be found. The
  // empty list of dependencies keeps later renders from clicking again. As the first match is
  // taken, the test id size has to be unique on the page.
  useEffect(() => document.querySelector<HTMLElement>('[data-testid="size"]')?.click(), []);
  return (
    <Select testID="size" aria-label={say('Size', 'Format')} defaultValue="m">
      <Select.Item value="s" label={say('Small', 'Petit')} />
      <Select.Item value="m" label={say('Medium', 'Moyen format à partager')} />
      <Select.Item value="l" label={say('Large', 'Grand')} />
    </Select>
  );
}

/** Everything that lies over the page, each behind its button. */
const Layers = () => {
  const [open, setOpen] = useState('');
  // Closing takes the layer out of the tree: isOpen and showDialog stay true for as long as it is
  // mounted. Opened again, it starts with fresh state. OpenSelect isn't given close, so it stays
  // mounted until another of these layers is chosen.
  const close = () => setOpen('');
  // The keys name the buttons and make their test ids, such as open-sheet, by which the tests open
  // a layer before they wait for the role dialog. The elements are made with each render, but just
  // the chosen one is mounted below. A test looks for Small in the sheet after a short pull, so
  // that English text can't change alone.
  const layers: Record<string, ReactNode> = {
    select: <OpenSelect />,
    dialog: (
      <Dialog
        showDialog
        showCloseButton
        heading={say('Restaurant closed', 'Restaurant fermé pour le moment')}
        body={say(
          'Search for other restaurants nearby!',
          'Cherchez d’autres restaurants dans les environs!',
        )}
        confirmButtonLabel={say('Search', 'Chercher')}
        confirmDialog={close}
        onDismiss={close}
      />
    ),
    confirm: (
      <ConfirmDialog
        showDialog
        heading={say('Change restaurant?', 'Changer de restaurant?')}
        body={say(
          'Two items of your order are not made there.',
          'Deux articles de votre commande n’y sont pas offerts.',
        )}
        onConfirm={close}
        onCancel={close}
        onDismiss={close}
      />
    ),
    notice: (
      <Dialog
        showDialog
        heading={say('Something went wrong', 'Une erreur est survenue')}
        body={say('Please try again.', 'Veuillez réessayer dans quelques instants.')}
        confirmButtonLabel="OK"
        confirmDialog={close}
        onDismiss={close}
      />
    ),
    sheet: (
      <ActionsheetWrapper isOpen onClose={close} onOpenEventMessage="Sizes">
        <ActionsheetContent>
          <Actionsheet.Header>
            {say('Choose a size', 'Choisissez le format de votre repas')}
          </Actionsheet.Header>
          <Actionsheet.Item onPress={close}>{say('Small', 'Petit')}</Actionsheet.Item>
          <Actionsheet.Item onPress={close}>
            {say('Large', 'Très grand format à partager')}
          </Actionsheet.Item>
        </ActionsheetContent>
      </ActionsheetWrapper>
    ),
    form: (
      <ActionsheetWrapper isOpen onClose={close} aria-label={say('Instructions', 'Consignes')}>
        <KeyboardAwareActionSheetContent>
          {/* Enough to need scrolling. */}
          {['A', 'B', 'C', 'D', 'E', 'F', 'G', 'H', 'I'].map((name) => (
            <TextInput key={name} label={`${say('Field', 'Champ')} ${name}`} />
          ))}
          <ActionButton fullWidth onPress={close}>
            {say('Save', 'Enregistrer')}
          </ActionButton>
        </KeyboardAwareActionSheetContent>
      </ActionsheetWrapper>
    ),
    modal: (
      <Modal
        amplitudeEventData={{ modalAppearanceEventMessage: 'Gallery' }}
        header={say('Nutrition', 'Valeurs nutritives et allergènes')}
        onDismiss={close}
        footer={
          <Box p="$4" width="full">
            <ActionButton fullWidth onPress={close}>
              {say('Done', 'Terminé')}
            </ActionButton>
          </Box>
        }
      >
        <Box p="$4">
          <Text>{say('640 calories', '640 calories')}</Text>
          <ActionButton testID="show-toast" onPress={() => toaster.positive('Saved')}>
            {say('Show a toast', 'Afficher une notification')}
          </ActionButton>
        </Box>
      </Modal>
    ),
    inline: (
      <InlineModal
        isOpen
        header={{ title: say('Add a card', 'Ajouter une carte de paiement') }}
        onClose={close}
        footer={
          <ActionButton fullWidth onPress={close}>
            {say('Save', 'Enregistrer la carte')}
          </ActionButton>
        }
      >
        <Input aria-label="Card number" placeholder="Card number" />
      </InlineModal>
    ),
  };
  // The popover comes with its own trigger, so its button is written out by hand, with a test id
  // of the same pattern as the others. The props from trigger have to reach the button, as they
  // tie it to the popover; spread last, they win over testID and variant where they name the same
  // ones.
  return (
    <Row>
      {Object.keys(layers).map((name) => (
        <Button key={name} testID={`open-${name}`} variant="outline" onPress={() => setOpen(name)}>
          {name}
        </Button>
      ))}
      <KitPopover
        trigger={(props) => (
          <Button testID="open-popover" variant="outline" {...props}>
            popover
          </Button>
        )}
      >
        <KitPopover.Content aria-label="Why">
          <KitPopover.Arrow />
          <KitPopover.Body>
            {say(
              'Prices differ between restaurants.',
              'Les prix peuvent varier d’un restaurant participant à l’autre.',
            )}
          </KitPopover.Body>
        </KitPopover.Content>
      </KitPopover>
      {layers[open]}
    </Row>
  );
};

/**
 * A key becomes the heading and test id of its section and the value of part in the address. The
 * order here is the order on the full page, as an object keeps text keys in the order in which
 * they were written.
 */
export const parts: Record<string, ComponentType> = {
  texts: Texts,
  buttons: Buttons,
  icons: Icons,
  marks: Marks,
  notices: Notices,
  toasts: Toasts,
  fields: Fields,
  choices: Choices,
  cards: Cards,
  products: Products,
  waiting: Waiting,
  frames: Frames,
  layers: Layers,
};

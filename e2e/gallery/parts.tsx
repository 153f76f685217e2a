import { useState, type ComponentType, type ReactNode } from 'react';

import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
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
import { QRCode } from '@/components/qr-code';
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
import { useFormatMessage } from '@/state/intl/format-message';
import { Form } from '@/utils/form';

const Row = HStack.withConfig({ flexWrap: 'wrap', gap: '$3', alignItems: 'center' });
const noop = () => undefined;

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

const Texts = () => (
  <VStack gap="$2">
    {TEXT_VARIANTS.map((variant) => (
      <Text key={variant} variant={variant} role={undefined}>
        {variant}: Flame-grilled and ready
      </Text>
    ))}
    <Link href="https://velkaro.example">A link out of the app</Link>
    <LinkBase to="/menu" isUnderlined>
      A link within the app
    </LinkBase>
  </VStack>
);

const Buttons = () => {
  const formatMessage = useFormatMessage();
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
      <ActionButton isLoading aria-label="Loading">
        Loading
      </ActionButton>
      <Row>
        {(['solid', 'outline', 'ghost', 'input', 'unstyled'] as const).map((variant) => (
          <IconButton
            key={variant}
            variant={variant}
            iconName="cart"
            aria-label={`Cart, ${variant}`}
          />
        ))}
        <IconButton variant="solid" iconName="cart" aria-label="Cart, off" isDisabled />
      </Row>
    </VStack>
  );
};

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

const BADGES = [
  'default-solid',
  'default-outline',
  'default-subtle',
  'number-solid',
  'number-outline',
  'number-subtle',
] as const;
const STATUSES = ['info', 'infoOutline', 'success', 'warning', 'error'] as const;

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

const Toasts = () => (
  <VStack gap="$3" alignItems="flex-start">
    {(['success', 'error', 'info', 'neutral'] as const).map((variant) => (
      <StandardToast key={variant} text={`A toast that says ${variant}`} variant={variant} />
    ))}
    <AddToCartToast text="Flame Double was added to your order" />
    <CelebrationToast title="Well done!" message="You have earned 50 Mirels" points={50} />
    <AvailableOffersToast text="3 offers are waiting." linkText="View offers" />
    <RichToast title="A new badge" message="Five breakfasts in a week" />
    <ActionButton testID="show-toast" onPress={() => toaster.positive('Saved')}>
      Show a toast
    </ActionButton>
  </VStack>
);

const Fields = () => {
  const [card, setCard] = useState('');
  const [date, setDate] = useState({ year: '1990', month: '', day: '' });
  return (
    <VStack>
      <FormControl isRequired>
        <FormControl.Label>Name</FormControl.Label>
        <Input aria-label="Name" placeholder="As on your card" />
        <FormControl.HelperText>We call it when your order is ready</FormControl.HelperText>
      </FormControl>
      <TextInput label="E-mail" errorMessage="This is no e-mail address" value="ann@" />
      <TextInput label="Off" isDisabled value="Can not be changed" />
      <TextInputMask
        label="Card number"
        value={card}
        onChangeText={setCard}
        mask={[/\d/, /\d/, /\d/, /\d/, ' ', /\d/, /\d/, /\d/, /\d/]}
      />
      <DateInput
        {...date}
        label="Date of birth"
        labelYear="Year"
        labelMonth="Month"
        labelDay="Day"
        hintMessage="For your birthday treat"
        onChange={(part, text) => setDate({ ...date, [part]: text })}
      />
      <TextArea aria-label="Message" placeholder="What went wrong?" />
      <CountrySelect label="Country" testID="country" />
      <Form
        initialValues={{ nick: '' }}
        validate={({ nick }) => ({ nick: nick ? undefined : 'A nickname is needed' })}
        onSubmit={noop}
      >
        <FormFieldControl name="nick" label="Nickname">
          <FormInput aria-label="Nickname" testID="nick" />
        </FormFieldControl>
        <FormSubmitButton testID="submit">Send</FormSubmitButton>
      </Form>
    </VStack>
  );
};

const MODES = [
  { value: 'pickup', label: 'Pickup' },
  { value: 'table', label: 'Table' },
  { value: 'car', label: 'To the car', isDisabled: true },
];

const Choices = () => {
  const [quantity, setQuantity] = useState(2);
  const [isOn, setIsOn] = useState(true);
  return (
    <VStack gap="$3">
      <Checkbox defaultIsChecked>Ketchup</Checkbox>
      <Checkbox>Mustard</Checkbox>
      <Checkbox isDisabled isChecked isNullVariation>
        Always inside
      </Checkbox>
      <Radio.Group defaultValue="here" aria-label="Where">
        <Radio value="here">Eat here</Radio>
        <Radio value="away">Take away</Radio>
        <Radio value="never" isDisabled>
          Not today
        </Radio>
      </Radio.Group>
      <Switch aria-label="Offers by e-mail" isChecked={isOn} onToggle={setIsOn} />
      <Select aria-label="Size" selectedValue="m">
        <Select.Item value="s" label="Small" />
        <Select.Item value="m" label="Medium" />
      </Select>
      <ToggleButtonGroup aria-label="Mode" options={MODES} />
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
        ariaLabel="Quantity"
        decrementAriaLabel="One less"
        incrementAriaLabel="One more"
      />
      <ListItemCheckboxGroup
        value={['napkins']}
        onChange={noop}
        listItems={[
          { value: 'napkins', label: 'Napkins' },
          { value: 'straw', label: 'Straw' },
          { value: 'bag', label: 'Bag', disabled: true },
        ]}
      />
    </VStack>
  );
};

const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10"><circle cx="5" cy="5" r="4" fill="#FFAA00"/></svg>')}`;

const Cards = () => (
  <VStack gap="$3">
    <Carousel
      header="For you"
      linkText="All"
      linkAction={noop}
      data={['Flame Double', 'Onion rings', 'Shake', 'Fries']}
      renderItem={({ item }) => (
        <VerticalCarouselItem
          header={item as string}
          imageUri={PICTURE}
          price="$4.99"
          calories="640 Cal"
        />
      )}
    />
    <Carousel header="Loading" isLoading />
    <MarketingCarouselItem header="Two for one" content="Until Sunday" imageUri={PICTURE} />
    <Card
      header="Breakfast is back"
      description="Every day until eleven."
      callToAction="Order"
      termsLinkText="Terms"
      termsLinkHref="/terms"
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

/** Everything that lies over the page, each behind its button. */
const Layers = () => {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const layers: Record<string, ReactNode> = {
    dialog: (
      <Dialog
        showDialog
        showCloseButton
        heading="Restaurant closed"
        body="Search for other restaurants nearby!"
        confirmButtonLabel="Search"
        confirmDialog={close}
        onDismiss={close}
      />
    ),
    confirm: (
      <ConfirmDialog
        showDialog
        heading="Change restaurant?"
        body="Two items of your order are not made there."
        onConfirm={close}
        onCancel={close}
        onDismiss={close}
      />
    ),
    sheet: (
      <ActionsheetWrapper isOpen onClose={close} onOpenEventMessage="Sizes">
        <ActionsheetContent>
          <Actionsheet.Header>Choose a size</Actionsheet.Header>
          <Actionsheet.Item onPress={close}>Small</Actionsheet.Item>
          <Actionsheet.Item onPress={close}>Large</Actionsheet.Item>
        </ActionsheetContent>
      </ActionsheetWrapper>
    ),
    modal: (
      <Modal
        amplitudeEventData={{ modalAppearanceEventMessage: 'Gallery' }}
        header="Nutrition"
        onDismiss={close}
        footer={
          <Box p="$4" width="full">
            <ActionButton fullWidth onPress={close}>
              Done
            </ActionButton>
          </Box>
        }
      >
        <Box p="$4">
          <Text>640 calories</Text>
        </Box>
      </Modal>
    ),
    inline: (
      <InlineModal isOpen header={{ title: 'Add a card' }} onClose={close}>
        <Input aria-label="Card number" placeholder="Card number" />
      </InlineModal>
    ),
  };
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
          <KitPopover.Body>Prices differ between restaurants.</KitPopover.Body>
        </KitPopover.Content>
      </KitPopover>
      {layers[open]}
    </Row>
  );
};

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
  waiting: Waiting,
  layers: Layers,
};

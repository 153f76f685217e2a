/** The design system's front door: everything that a screen is built of. */
export { addWithConfig, makeKitComponent, makeRuvComponent, withConfig } from './kit/component';
export {
  AspectRatio,
  Box,
  Center,
  Container,
  Divider,
  Flex,
  Hidden,
  HStack,
  KeyboardAvoidingView,
  ScrollView,
  Stack,
  View,
  VStack,
  ZStack,
} from './components/box';
export { Header, Span, Text } from './components/text';
export { Link } from './components/link';
export { Pressable } from './components/pressable';
export { Button } from './components/button';
export { IconButton } from './components/icon-button';
export { ToggleButtonGroup } from './components/toggle-button-group';
export { getIconNames, Icon } from './components/icon';
export {
  Circle as SvgCircle,
  ClipPath as SvgClipPath,
  Defs as SvgDefs,
  Ellipse as SvgEllipse,
  G as SvgG,
  Image as SvgImage,
  Line as SvgLine,
  LinearGradient as SvgLinearGradient,
  Mask as SvgMask,
  Path as SvgPath,
  Polygon as SvgPolygon,
  Polyline as SvgPolyline,
  RadialGradient as SvgRadialGradient,
  Rect as SvgRect,
  Stop as SvgStop,
  Svg,
  Text as SvgText,
  TSpan as SvgTSpan,
} from 'react-native-svg';
export { BrandLogo } from './components/brand-logo';
export { Image } from './components/image';
export { Alert } from './components/alert';
export { Spinner } from './components/spinner';
export { Skeleton } from './components/skeleton';
export { Badge } from './components/badge';
export { AlertDialog } from './components/alert-dialog';
export { InlineAlert } from './components/inline-alert';
export { RewardsBadge } from './components/rewards-badge';
export { Actionsheet } from './components/actionsheet';
export { KitModal } from './components/kit-modal';
export { KitPopover } from './components/kit-popover';
export { FormControl } from './components/form-control';
export { Input, TextArea } from './components/input';
export { Checkbox } from './components/checkbox';
export { Radio } from './components/radio';
export { Select } from './components/select';
export { Switch } from './components/switch';
export {
  FormCheckbox,
  FormFieldControl,
  FormInput,
  FormSubmitButton,
  useFormFieldControlState,
  usePropsWithFormFieldControlName,
} from './components/form-field-control';
export { NumberInput } from './components/number-input';
export { ValueStepper } from './components/value-stepper';
export { ListItemCheckboxGroup } from './components/list-item-checkbox';
export { Carousel, CarouselSkeletonItem } from './components/carousel';
export { MarketingCarouselItem } from './components/carousel/marketing-carousel-item';
export { VerticalCarouselItem } from './components/carousel/vertical-carousel-item';

export { useCachedFonts } from './hooks/use-cached-fonts';
export { useControllableState } from './hooks/use-controllable-state';
export { useHandledAccessibilityActions } from './hooks/use-handled-accessibility-actions';
export {
  useAccessibleColors,
  useBreakpointValue,
  useColorMode,
  useColorModeValue,
  useContrastText,
  useDisclose,
  useMediaQuery,
  usePropsResolution,
  useSafeArea,
  useStyledSystemPropsResolver,
  useTheme,
  useToken,
} from './kit/hooks';
export { zuPrimitives } from './themes/zu/theme-primitives';
export { contentColor } from './content-color';
export { RuvProvider, ruvContext } from './provider';

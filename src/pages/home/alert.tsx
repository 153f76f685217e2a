import { Box, VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';

export const Section = Box.withConfig({
  width: 'full',
  alignSelf: 'center',
  maxWidth: { md: '962px' },
  px: { base: '$0', md: '48px' },
});
export const HomepageAlertContainer = VStack.withConfig({
  bg: 'black',
  p: '$8',
  mb: '$8',
  mt: { md: '$8' },
  borderRadius: { md: 10 },
});
export const AlertHeader = Header.withConfig({
  variant: 'headerTwo',
  fontWeight: 'normal',
  color: 'white',
  mb: '$4',
});
export const AlertBody = Text.withConfig({ variant: 'copyOne', color: 'white' });
export const LinkItem = LinkBase.withConfig({
  isUnderlined: true,
  color: 'white',
  alignSelf: 'flex-start',
  minHeight: '48px',
  justifyContent: 'center',
});

interface Props {
  headline: string;
  body: string;
  learnMore: string;
  /** A screen of the app, or an address outside of it. */
  learnMoreUrl: string;
}

/** Something that every guest should know today. */
export const Alert = ({ headline, body, learnMore, learnMoreUrl }: Props) => (
  <Section>
    <HomepageAlertContainer>
      <AlertHeader>{headline}</AlertHeader>
      <AlertBody>{body}</AlertBody>
      <LinkItem to={learnMoreUrl}>{learnMore}</LinkItem>
    </HomepageAlertContainer>
  </Section>
);

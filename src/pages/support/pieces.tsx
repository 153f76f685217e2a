import { List } from '@/components/accordion/list';
import { ArrowLink } from '@/components/arrow-link';
import { DrawerPage } from '@/components/drawer-page';
import { LoadingAnimation } from '@/components/loaders/loading-animation';
import { Box } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';
import { addWithConfig } from '@/ruv/kit/component';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';
import { routes } from '@/utils/routing/routes';

export { List };

export const PageHeading = Header.withConfig({ variant: 'headerTwo', textAlign: 'center' });
export const PageSubHeading = Header.withConfig({ variant: 'headerOne', textAlign: 'center' });
export const SectionHeading = Header.withConfig({
  variant: 'headerTwo',
  fontSize: 'xl',
  textAlign: 'center',
  mt: '$4',
});
export const NeedHelpHeading = SectionHeading.withConfig({ fontSize: 'lg' });

export const ContentLoadingContainer = Box.withConfig({
  flex: 1,
  width: 'full',
  minHeight: '240px',
  px: '$4',
  alignItems: 'center',
  justifyContent: 'center',
});
export const ContentWrap = Box.withConfig({ mt: '$4' });
export const ButtonWrap = ContentWrap.withConfig({ width: 'full', alignItems: 'center' });
export const TitleWrap = ContentWrap.withConfig({ my: '$4' });
export const MainWrap = ContentWrap.withConfig({ px: '$4', mt: '$0' });

export const ListStyled = List.withConfig({ mx: '$4', showsVerticalScrollIndicator: false });
export const StyledList = List.withConfig({ mb: '$10', showsVerticalScrollIndicator: false });
export const StyledArrowLink = addWithConfig(ArrowLink).withConfig({
  width: '90%',
  alignSelf: 'center',
});

/** A guest who doesn't want to wait for a page finds the way back where it will be. */
export function LoadingView() {
  return (
    <DrawerPage>
      <ContentLoadingContainer>
        <LoadingAnimation />
      </ContentLoadingContainer>
    </DrawerPage>
  );
}

export function ErrorView({ message }: { message: string }) {
  useLogUserErrorMessage({ message });
  return (
    <DrawerPage>
      <ContentLoadingContainer>
        <SectionHeading testID="error-message">{message}</SectionHeading>
      </ContentLoadingContainer>
    </DrawerPage>
  );
}

/** Where the guest is, with the way back to all topics. */
export function SubcategoryBreadcrumbs({ currentSectionName }: { currentSectionName: string }) {
  const formatMessage = useFormatMessage();
  return (
    <Text variant="copyTwo" textAlign="center" mb="$4">
      <LinkBase to={routes.supportCategories} variant="copyTwo" isInline isUnderlined>
        {formatMessage({ id: 'supportTopicsAll' })}
      </LinkBase>
      {` / ${currentSectionName}`}
    </Text>
  );
}

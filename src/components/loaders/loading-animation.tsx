import { Box, type BoxProps } from '@/ruv/components/box';
import { Spinner } from '@/ruv/components/spinner';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { addWithConfig } from '@/ruv/kit/component';

export const LoadingAnimation = Spinner;

export const LoyaltyLoaderContainer = Box.withConfig({
  height: '100%',
  minHeight: '300px',
  position: 'absolute',
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
});

function Loader(props: BoxProps) {
  const isDesktop = useIsDesktopBreakpoint();
  return (
    <LoyaltyLoaderContainer {...props} width={isDesktop ? '180px' : '140px'}>
      <LoadingAnimation />
    </LoyaltyLoaderContainer>
  );
}

/** The spinner over the content that it waits for. */
export const LoyaltyLoader = addWithConfig(Loader);

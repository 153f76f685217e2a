import { Box } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

/** A page that is still to come: its picture, a few headings and a text. */
export const StaticPageSkeleton = () => (
  <Box width="full" p="$4" gap="$4">
    <Skeleton height="$48" />
    <Skeleton height="$24" />
    <Skeleton height="$24" />
    <Skeleton height="$24" />
    <Skeleton.Text lines={6} />
  </Box>
);

/*
 * Lists the foodware items with a link to copy and their till codes, behind a debug button. The
 * list is a component of its own inside that button, so its hooks run only while the sheet is
 * open.
 */
import { Fragment } from 'react';

import { Divider } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFoodware } from '@/state/content/use-foodware';
import { MenuObjectTypes } from '@/state/menu/menu-object-types';

import { CopyButton, DebugToolButton, PluInfo, useDebugToolPosVendor } from './index';
import { getConfigFor } from './selected-item-debug';
import { getSanityDocumentUrl } from './studio-links';

function FoodwareItems() {
  const { featureFoodware } = useFoodware();
  const { storePosVendor } = useDebugToolPosVendor();
  // Only a missing list gets this message; an empty one passes the check and shows nothing under
  // the header.
  if (!featureFoodware?.items) return <Text variant="headerTwo">No foodware items found.</Text>;
  return featureFoodware.items.map((item, at) => {
    // The `in` check has to come before `_id` is read, as not every kind of item declares that
    // field. A faulty entry becomes one error line and the others are still listed.
    if (!item || !('_id' in item) || !item._id || !item.name || !item.vendorConfigs) {
      return (
        <Text key={at} variant="headerTwo">
          Error: Encountered null or missing properties when parsing foodware
        </Text>
      );
    }
    return (
      <Fragment key={item._id}>
        <CopyButton
          variant="headerTwo"
          label={item.name.locale ?? ''}
          textToCopy={getSanityDocumentUrl(MenuObjectTypes.ITEM, item._id)}
        />
        <PluInfo vendorConfig={getConfigFor(item, storePosVendor)} />
        <Divider my="$2" />
      </Fragment>
    );
  });
}

/** Stands above the cutlery and the napkins. */
export const FoodwareDebug = () => (
  <DebugToolButton text="View Foodware info" onOpenEventMessage="Menu Debug Tool: Foodware">
    <Header variant="headerOne">Selected Product:</Header>
    <FoodwareItems />
  </DebugToolButton>
);

import { Divider } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import type { VendorConfigs, WithVendorConfigs } from '@/state/menu/pos-vendors';

import { CopyButton, PluInfo, StoreInfo } from './index';
import { getSanityDocumentUrl } from './studio-links';

export const getConfigFor = ({ vendorConfigs }: WithVendorConfigs, posVendor: string) =>
  vendorConfigs?.[posVendor as keyof VendorConfigs];

interface Props {
  selectedItemVendorConfig: WithVendorConfigs & { _id: string };
  productName: string;
  /** The key under which the till finds its codes. */
  posVendor: string;
  selectedItemType: string;
  hideTitle?: boolean;
  hidePosVendor?: boolean;
}

/** One product: where its editors find it, and how the restaurant's till knows it. */
export function SelectedItemDebug({
  selectedItemVendorConfig: product,
  productName,
  posVendor,
  selectedItemType,
  hideTitle = false,
  hidePosVendor = false,
}: Props) {
  if (!product.vendorConfigs) return null;
  return (
    <>
      {hidePosVendor ? null : (
        <>
          <StoreInfo />
          <Divider my="$2" />
        </>
      )}
      {hideTitle ? null : <Header variant="headerOne">Selected Product:</Header>}
      <CopyButton
        variant="headerTwo"
        iconName="mi:content-copy"
        label={productName}
        textToCopy={getSanityDocumentUrl(selectedItemType, product._id)}
      />
      <PluInfo vendorConfig={getConfigFor(product, posVendor)} />
    </>
  );
}

import { router } from 'expo-router';

import { PressableItemCard } from '@/components/loyalty/quests/pressable-item-card';
import type { LoyaltyQuestsUiDetailFragment } from '@/generated/sanity-graphql';
import { VStack } from '@/ruv/components/box';
import { useMenuContext } from '@/state/menu/menu-context';
import { useQuestContext } from '@/state/loyalty/quests/context';
import { canActivateQuest, isStepCompleted } from '@/state/loyalty/quests/rules';
import type { CmsQuestDetail } from '@/state/loyalty/quests/use-quest-detail';
import type { UserQuest } from '@/state/loyalty/quests';
import { toContentLink } from '@/utils/routing/content-link';
import { getLegacyRedirect } from '@/utils/routing/legacy-redirect';
import { routes } from '@/utils/routing/routes';

import { computeProductCalories } from './step-product';

type Step = NonNullable<UserQuest['steps']>[number];
type ContentStep = NonNullable<NonNullable<CmsQuestDetail['questRules']>['steps']>[number];

/** The product that the step asks for, when it leaves no choice. */
export function getSingleProductId({ cartRequirements }: Pick<Step, 'cartRequirements'>) {
  const [group, ...otherGroups] = cartRequirements ?? [];
  const [product, ...otherProducts] = group ?? [];
  return otherGroups.length + otherProducts.length === 0 ? product?.id : undefined;
}

/** What the editors say of a step counts only as a whole. */
export function getOwnContent(step: ContentStep | null | undefined) {
  const title = step?.title?.localeRaw;
  const image = step?.image?.locale;
  const link = toContentLink(step?.link?.localeRaw);
  return title && image && link ? { title, image, link } : undefined;
}

function follow(path: string): void {
  const target = getLegacyRedirect(path) ?? path;
  // A product's page takes this one's place; a tab lies beneath it.
  if (path.startsWith(`${routes.menu}/`)) router.replace(target);
  else router.dismissTo(target);
}

interface Props {
  cmsQuestDetail: CmsQuestDetail;
  cmsQuestDetailUI: LoyaltyQuestsUiDetailFragment;
  onCloseDrawer: () => void;
}

interface StepProps extends Props {
  step: Step;
  content: ReturnType<typeof getOwnContent>;
  isEnrolled: boolean;
}

function useStepRow({ step, content, cmsQuestDetail, cmsQuestDetailUI }: StepProps) {
  const { pricingFunction } = useMenuContext();
  const product = cmsQuestDetail.requirementByCmsId[getSingleProductId(step) ?? ''];
  if (!product) {
    return {
      image: content?.image ?? cmsQuestDetailUI.genericStepImage?.locale,
      name: content?.title ?? cmsQuestDetailUI.genericStepText?.locale ?? '',
      path: content?.link ?? routes.menu,
    };
  }
  return {
    image: content?.image ?? product.image,
    altImage: product.imageDescription?.locale ?? '',
    name: content?.title ?? product.name?.locale ?? '',
    price: pricingFunction({ item: product as never }) || undefined,
    calories: content ? undefined : computeProductCalories(product),
    path: content?.link ?? `${routes.menu}/${product._type}/${product._id}`,
  };
}

function QuestStep(props: StepProps) {
  const { step, isEnrolled, onCloseDrawer } = props;
  const { path, ...row } = useStepRow(props);
  const isCompleted = isStepCompleted(step.status);
  const isOpen = isEnrolled && !isCompleted;
  return (
    <PressableItemCard
      {...row}
      borderRadius="xl"
      bg={isOpen ? 'white' : 'transparent'}
      shadow={isOpen ? 2 : undefined}
      icon={isCompleted ? 'checkFill' : isEnrolled ? 'forward' : undefined}
      disabled={!isOpen}
      onPress={() => {
        onCloseDrawer();
        follow(path);
      }}
    />
  );
}

/** What to do for the challenge, each step with the way to it. */
export function QuestSteps(props: Props) {
  const { quest } = useQuestContext();
  const contents = props.cmsQuestDetail.questRules?.steps ?? [];
  if (!quest.steps?.length) return null;
  return (
    <VStack gap="$3">
      {quest.steps.map((step, at) => (
        <QuestStep
          key={step.id}
          {...props}
          step={step}
          content={getOwnContent(contents[at])}
          isEnrolled={!canActivateQuest(quest.status)}
        />
      ))}
    </VStack>
  );
}

import { router } from 'expo-router';

import team from '@/assets/partners/team.png';
import { Badge } from '@/ruv/components/badge';
import { HStack, VStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';

import { AppPicture } from './app-picture';
import { PartnerCard } from './marquell-offer';

const PICTURE = { width: 96, height: 96 };
const openCampaign = () => router.navigate('/campaigns/qelbo');

/** The campaign of a sponsored team, which speaks English only. */
export const QelboCard = () => (
  <PartnerCard>
    <Pressable onPress={openCampaign}>
      <HStack p="$4" gap="$3" alignItems="center">
        <AppPicture source={team} alt="" style={PICTURE} />
        <VStack flex={1} alignItems="flex-start">
          <Header variant="headerThree" mb="$1">
            Cheer with Qelbo
          </Header>
          <Text variant="copyTwo">We stand behind the national team.</Text>
          <Text variant="copyTwo">Join in, and win with every match.</Text>
          {/* The whole card is the button. */}
          <Badge variant="default-outline" mt="$3">
            Get Started
          </Badge>
        </VStack>
      </HStack>
    </Pressable>
  </PartnerCard>
);

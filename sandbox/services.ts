import type { CreateService } from './core/service';
import { createAnalyticsService } from './services/analytics';
import { createCampaignsService } from './services/campaigns';
import { createCardProcessorService } from './services/card-processor';
import { createContentService } from './services/content';
import { createCrashReportsService } from './services/crash-reports';
import { createDeepLinksService } from './services/deep-links';
import { createExperimentsService } from './services/experiments';
import { createFlagsService } from './services/flags';
import { createFraudService } from './services/fraud';
import { createGatewayService } from './services/gateway';
import { createIdentityService } from './services/identity';
import { createLogsService } from './services/logs';
import { createMapTilesService } from './services/map-tiles';
import { createMapsService } from './services/maps';
import { createMarketingService } from './services/marketing';
import { createPageViewsService } from './services/page-views';
import { createPartnerService } from './services/partner';
import { createPerformanceService } from './services/performance';
import { createSupportChatService } from './services/support-chat';
import { createWalletsService } from './services/wallets';

/** The outside services that the sandbox plays, each under its name as base path. */
export const serviceFactories: Record<string, CreateService> = {
  analytics: createAnalyticsService,
  campaigns: createCampaignsService,
  'card-processor': createCardProcessorService,
  content: createContentService,
  'crash-reports': createCrashReportsService,
  'deep-links': createDeepLinksService,
  experiments: createExperimentsService,
  flags: createFlagsService,
  fraud: createFraudService,
  gateway: createGatewayService,
  identity: createIdentityService,
  logs: createLogsService,
  'map-tiles': createMapTilesService,
  maps: createMapsService,
  marketing: createMarketingService,
  'page-views': createPageViewsService,
  partner: createPartnerService,
  performance: createPerformanceService,
  'support-chat': createSupportChatService,
  wallets: createWalletsService,
};

import type { ComponentType } from 'react';
import type { ScreenName } from '@/core/navigation';

/** Each screen's code is evaluated when the screen is first shown, which keeps it out of the start-up. */
export const screenLoaders: Record<ScreenName, () => ComponentType> = {
  ForceUpdate: () => require('../screens/ForceUpdate').ForceUpdate,

  // Home and lists
  Home: () => require('@/features/home/Home').Home,
  Valuations: () => require('@/features/home/valuations/Valuations').Valuations,
  Investment: () => require('@/features/home/investment/Investment').Investment,

  // Map
  Map: () => require('@/features/map/MapContent').MapScreenWrapper,

  // Sign-in
  Login: () => require('@/features/auth/signIn/Login').Login,
  Register: () => require('@/features/auth/signUp/Register').Register,
  SellWithAgent: () => require('@/features/auth/sellWithAgent/SellWithAgent').SellWithAgent,
  Verification: () => require('@/features/auth/signIn/Verification').Verification,
  VerificationMobile: () => require('@/features/auth/phoneSignIn/VerificationMobile').VerificationMobile,
  EmailList: () => require('@/features/auth/phoneSignIn/EmailList').EmailList,
  ForgotPassword: () => require('@/features/auth/password/ForgotPassword').ForgotPassword,
  Activation: () => require('@/features/auth/signUp/Activation').Activation,
  CompleteAccount: () => require('@/features/auth/completion/CompleteAccount').CompleteAccount,

  // Analysis
  Analysis: () => require('@/features/analysis/Analysis').Analysis,

  // Valuation entry
  ValuationType: () => require('@/features/valuation_entry/chooser/ValuationType').ValuationType,
  ValuationAddHousing: () => require('@/features/valuation_entry/housing/Housing').Housing,
  ValuationAddLand: () => require('@/features/valuation_entry/land/Land').Land,
  ValuationAddPlot: () => require('@/features/valuation_entry/plot/Plot').Plot,
  ValuationAddCommercial: () => require('@/features/valuation_entry/commercial/Commercial').Commercial,

  // Valuation detail
  ValuationDetail: () => require('@/features/valuation_detail/valuation/ValuationDetail').ValuationDetail,

  // Listings
  ComparableDetail: () => require('@/features/valuation_detail/listing/ComparableDetail').ComparableDetail,

  // Reports
  PackagesReport: () => require('@/features/valuation_detail/verification/ReportPackages').ReportPackages,

  // Agents
  Agents: () => require('@/features/agents/directory/Agents').Agents,
  AgentDetail: () => require('@/features/agents/detail/AgentDetail').AgentDetail,
  AgentDetailComment: () => require('@/features/agents/rating/AgentDetailComment').AgentDetailComment,

  // Consultancy
  ConsultancyRequests: () => require('@/features/agents/consultancy/ConsultancyRequests').ConsultancyRequests,

  // Alerts
  AlertAdd: () => require('@/features/alerts/wizard/AlertAdd').AlertAdd,
  AlertEdit: () => require('@/features/alerts/wizard/AlertEdit').AlertEdit,
  AlertDetail: () => require('@/features/alerts/matches/AlertDetail').AlertDetail,
  AlertMap: () => require('@/features/alerts/matches/AlertMap').AlertMap,

  // Assistant
  AI: () => require('@/features/assistant/AI').AI,
  IlvarSettings: () => require('@/features/assistant/settings/IlvarSettings').IlvarSettings,

  // CRM
  Assistant: () => require('@/features/crm/Assistant').Assistant,
  ContactDetail: () => require('@/features/crm/ContactDetail').ContactDetail,

  // Favourites
  Favorites: () => require('@/features/favorites/list/Favorites').Favorites,
  ComparisonScreen: () => require('@/features/favorites/comparison/ComparisonScreen').ComparisonScreen,

  // Notifications and articles
  NotificationList: () => require('@/features/notifications/list/NotificationList').NotificationList,
  NotificationDetail: () => require('@/features/notifications/list/NotificationDetail').NotificationDetail,
  Announcement: () => require('@/features/notifications/announcements/Announcement').Announcement,
  Notifications: () => require('@/features/notifications/preferences/Notifications').Notifications,
  Blog: () => require('@/features/notifications/blog/Blog').Blog,
  BlogDetail: () => require('@/features/notifications/blog/BlogDetail').BlogDetail,

  // Settings
  Settings: () => require('@/features/settings/hub/Settings').Settings,
  Activities: () => require('@/features/settings/activities/Activities').Activities,
  Account: () => require('@/features/settings/account/Account').Account,
  Languages: () => require('@/features/settings/choices/Languages').Languages,
  Currency: () => require('@/features/settings/choices/Currency').Currency,
  Themes: () => require('@/features/settings/choices/Themes').Themes,
  MapSettings: () => require('@/features/settings/storage/MapSettings').MapSettings,
  StorageManager: () => require('@/features/settings/storage/StorageManager').StorageManager,

  // Professional profile
  ProfileInformation: () => require('@/features/settings/profile/ProfileInformation').ProfileInformation,
  Availability: () => require('@/features/settings/choices/Availability').Availability,
  SpokenLanguages: () => require('@/features/settings/profile/SpokenLanguages').SpokenLanguages,
  AgencyDetails: () => require('@/features/settings/profile/AgencyDetails').AgencyDetails,
  AboutMe: () => require('@/features/settings/profile/AboutMe').AboutMe,
  Certificates: () => require('@/features/settings/certificates/Certificates').Certificates,
};

export { CombinedConsultancyList } from './consultancy/CombinedConsultancyList';
export { useRequestsAtHome } from './consultancy/useRequestsAtHome';
export { SellerLeadModal } from './sellerLead/SellerLeadModal';

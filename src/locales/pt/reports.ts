import type * as english from '../en/reports';

export const reports: typeof english.reports = {
  // Keyed by the error codes of file storage
  storage_permission_denied: 'Permissão de armazenamento negada. Ative o acesso ao armazenamento nas definições.',
  file_not_found: 'O ficheiro não foi encontrado ou foi movido',

  // List of reports
  valuation_noreport: 'Ainda não foi gerado nenhum relatório.',
  preparing_key: 'Em preparação',
  report_preparing: 'A preparar o relatório...',
  ready: 'Pronto',
  error_key: 'Erro',
  report_error: 'Erro ao preparar o relatório.',
  report_not_found: 'Relatório não encontrado',
  valuation_report: 'Relatório eletrónico de avaliação',
  account_error: 'Erro inesperado',
  device_storage_full: 'Não há espaço suficiente no dispositivo. Liberte espaço e tente novamente.',
  download_success: 'Ficheiro transferido',

  // Ordering a report and choosing its sections
  personal_report: 'Relatório para particulares',
  detailed_report: 'Relatório para consultores',
  thirtydays_warning: 'A avaliação tem mais de 30 dias. Reavalie primeiro.',
  valuation_point_below:
    'Não é possível gerar o relatório porque a avaliação não atinge a pontuação mínima de qualidade.',
  report_feature_1: 'Características do imóvel',
  report_feature_4: 'Dados do quarteirão e da parcela',
  report_feature_2: 'Análise de valor e preço',
  report_feature_3: 'Comparáveis usados na avaliação',
  report_feature_13: 'Projeção da evolução do valor',
  report_feature_14: 'Posição do imóvel no mercado',
  report_feature_7: 'Despesas de consumo na zona',
  report_feature_10: 'Pontos de interesse próximos',
  new_feature_report: 'Médias das habitações para venda na zona',
  new_feature_report2: 'Médias das habitações para arrendar na zona',
  new_feature_report4: 'Comparáveis à venda há muito tempo',
  new_feature_report6: 'Comparáveis comercializados recentemente',
  new_feature_report5: 'Resultados eleitorais',
  heroDemographics: 'Demografia',
  land_use_map: 'Mapa de ocupação do solo',
  forest_area_map: 'Mapa de áreas florestais',
  agricultural_area_map: 'Mapa de áreas agrícolas',
  power_transmission_line_map: 'Mapa de linhas de alta tensão',
  riverbed_map: 'Mapa de linhas de água',
  flood_risk: 'Risco de inundação',
  landslide_risk: 'Risco de deslizamento de terras',
  earthquake_risk: 'Risco sísmico',
  transformer_location_map: 'Mapa de postos de transformação',

  // Checking a report by its QR code
  scan_qr: 'Verifique o conteúdo de um relatório da Tavorin lendo o respetivo código QR',
  scan_qr_permission:
    'Se permitir o acesso à câmara, poderá ler o código QR do relatório da Tavorin e verificar o seu conteúdo.',
  camera_permission: 'Permissão da câmara',
  camera_error_title: 'Erro da câmara',
  camera_error_message_prefix: 'Ocorreu um erro na câmara',
  camera_unavailable_title: 'Câmara indisponível',
  camera_unavailable_simplified_message:
    'Não foi possível iniciar a câmara. Pode estar a ser utilizada por outra aplicação ou haver um problema temporário do sistema. Verifique e tente novamente.',
  camera_init_failed_title: 'Problema na câmara',
  camera_error_instructions_simplified:
    'Feche as outras aplicações que utilizam a câmara e tente novamente. Se o problema persistir, reinicie o dispositivo.',
  retry: 'Tentar novamente',
  no_camera_device_title: 'Nenhuma câmara encontrada',
  no_camera_device_message: 'Este dispositivo não tem uma câmara que possa ler o código QR.',
};

import type * as english from '../en/alerts';

export const alerts: typeof english.alerts = {
  // Wizard steps
  alarm_choose_region: 'Zona',
  earthquake_zone: 'Zona {zone}',
  alarm_status: 'Estado do alerta',
  alarm_realestate: 'Imóveis',
  alarm_bruarea: 'Área bruta',

  // Wizard messages and options
  edit_alarm: 'Editar alerta',
  not_selected: 'Para criar um alerta, tem de selecionar uma localização ou uma freguesia.',
  finish_drawing:
    'Conclua primeiro o desenho da área. Pode desenhá-la tocando no mapa. Quando terminar, toque no "botão de confirmação".',
  already_available_alarm: 'Já tem outro alerta com o mesmo nome. Utilize um nome diferente para o novo.',
  alarm_complete: 'Concluir',
  alarm_parameters: 'Intervalos',
  value_filter_model_1: 'Para venda',
  value_filter_model_2: 'Para arrendar',
  list_owner: 'De particular',
  list_agent: 'De consultor',
  alarm_live: 'Publicados recentemente',
  alarm_outaction: 'Retirados',
  propertyManzaraNature: 'Natureza',
  propertyManzaraLake: 'Lago',
  propertyManzaraSea: 'Mar',

  // Wizard fields
  value_filter_property: 'Imóvel',
  alarm_owner: 'Anunciante',
  alarm_category: 'Categoria',
  alarm_section: 'N.º de quartos',
  alarm_age: 'Idade',
  alarm_pricing: 'Intervalo de preços',
  alarm_duration: 'Antiguidade do anúncio',
  alarm_duration2: 'dias',
  alarm_name: 'Nome do alerta',
  alarm_name_place: 'Ex.: Escritórios para arrendar',
  alarm_wrning:
    'Os resultados apresentados ao criar o alerta podem não estar em dia. Serão atualizados enquanto o alerta estiver ativo.',

  // List
  alarm_region_notfound: 'Não tem nenhum alerta nesta zona.',
  alarm_disable: 'Tem a certeza de que pretende desativar o alerta? Não poderá voltar a ativá-lo durante algum tempo.',
  alarm_disable_action: 'Desativar',
  alarm_enable_action: 'Ativar',
  enabled: 'Ativado',
  disabled: 'Desativado',
  please_wait_before_change: 'Aguarde um pouco antes de alterar o estado.',
};
